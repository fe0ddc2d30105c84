import type { Appointment, AppointmentPage } from 'app/services/appointments/Appointment';
import { asyncActions } from 'app/store/asyncActions';
import { AppointmentActions } from './AppointmentActions';

const page = (appointments: AppointmentPage) => appointments;
const nothing = () => ({});

export const AppointmentsActionCreators = {
  find: asyncActions('FIND_APPOINTMENTS', page),
  refresh: asyncActions('REFRESH_APPOINTMENTS', page),
  findByProfessional: asyncActions('BYPROFESSIONAL_APPOINTMENTS', page),
  reschedule: asyncActions('RESCHEDULE_APPOINTMENT', nothing),
  rescheduleCancel: asyncActions('RESCHEDULE_APPOINTMENT_CANCEL', nothing),
  rescheduleConfirm: asyncActions('RESCHEDULE_APPOINTMENT_CONFIRM', nothing),
  rescheduleInvitationConfirm: asyncActions('RESCHEDULE_INVITATION_CONFIRM', nothing),
  cancelInvite: asyncActions('CANCEL_INVITE_APPOINTMENT', nothing),
  cancel: asyncActions('CANCEL_APPOINTMENT', nothing),
  moved: (appointment: Appointment) => ({ type: AppointmentActions.APPOINTMENT_MOVED, payload: appointment }),
  rescheduleClear: () => ({ type: AppointmentActions.RESCHEDULE_APPOINTMENT_CLEAR }),
};
