export const AppointmentStatuses = {
  Paid: 'paid',
  Cancelled: 'cancelled',
  Reschedule: 'reschedule',
  RescheduleRequest: 'reschedule_request',
  Invite: 'invite',
  Reserved: 'reserved',
  New: 'new',
} as const;

export type AppointmentStatus = (typeof AppointmentStatuses)[keyof typeof AppointmentStatuses];
