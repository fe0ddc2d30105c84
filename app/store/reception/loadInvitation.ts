import type { Identifier } from 'app/services/Identifier';
import { ReceptionService } from 'app/services/reception/ReceptionService';
import type { AppThunk } from 'app/store/AppThunk';
import { settleRequest } from 'app/store/settleRequest';
import { ReceptionActionCreator } from './ReceptionActionCreator';

/** Asks whether the user may answer the questions before this session. After a failure the last answer stays valid. */
export function loadInvitation(appointmentId: Identifier): AppThunk<Promise<unknown>> {
  return (dispatch) =>
    settleRequest(ReceptionService.canAnswer(appointmentId), {
      scope: 'loadInvitation',
      onAnswer: (reply) =>
        dispatch(ReceptionActionCreator.setInvitation(appointmentId, Boolean(reply?.canRegisterTriage))),
    });
}
