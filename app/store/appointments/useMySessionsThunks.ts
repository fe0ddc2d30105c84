import type { Identifier } from 'app/services/Identifier';
import type { AppDispatch } from 'app/store/AppThunk';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useState } from 'react';
import {
  cancelAppointment,
  findAppointments,
  invitationAppointmentCancel,
  refreshAppointments,
  rescheduleAppointmentCancel,
  rescheduleAppointmentConfirm,
} from './appointmentThunks';

interface OutcomeHandlers {
  onSuccess?: () => void;
  onFailure?: (error: unknown) => void;
}

const SESSION_CANCELLATION = { origin: 'mobile-my-session-page', withBusinessConfig: true };

/** The operations on the user's sessions. They keep their identity for the life of the component. */
export function useMySessionsThunks() {
  const dispatch = useAppDispatch();
  const [operations] = useState(() => bindOperations(dispatch));
  return operations;
}

function bindOperations(dispatch: AppDispatch) {
  const onSession =
    (thunk: typeof cancelAppointment) =>
    (id: Identifier, { onSuccess, onFailure }: OutcomeHandlers = {}) =>
      dispatch(thunk(id, onSuccess, onFailure));
  return {
    getAppointments: ({ onSuccess, onFailure }: OutcomeHandlers = {}) =>
      dispatch(findAppointments(onSuccess, onFailure)),
    refresh: ({ onSuccess, onFailure }: OutcomeHandlers = {}) => dispatch(refreshAppointments(onSuccess, onFailure)),
    cancelInvitation: onSession(invitationAppointmentCancel),
    /** Gives up a booking that was not paid. */
    cancelPayment: onSession(cancelAppointment),
    cancelSession: onSession((id, onSuccess, onFailure) =>
      cancelAppointment(id, onSuccess, onFailure, SESSION_CANCELLATION),
    ),
    confirmReschedule: onSession(rescheduleAppointmentConfirm),
    cancelReschedule: onSession(rescheduleAppointmentCancel),
  };
}
