import { ReceptionActions } from './ReceptionActions';

export const ReceptionActionCreator = {
  setCompleteReception: (isCompleted: boolean) => ({
    type: ReceptionActions.SET_COMPLETE_RECEPTION,
    payload: { isCompleted },
  }),
};
