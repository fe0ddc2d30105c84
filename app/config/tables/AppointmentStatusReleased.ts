import { AppointmentStatuses } from './AppointmentStatuses';

/** An appointment in one of these lets the user chat with its professional. */
export const AppointmentStatusReleased: string[] = [
  AppointmentStatuses.Paid,
  AppointmentStatuses.Reschedule,
  AppointmentStatuses.RescheduleRequest,
];
