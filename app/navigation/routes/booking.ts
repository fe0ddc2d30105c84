import type { Appointment } from 'app/services/appointments/Appointment';

export const RESCHEDULE_SCREEN = 'reschedule';

export const RescheduleInvitationRoutes = {
  Main: 'RescheduleInvitationMain',
  RescheduleInvitation: 'RescheduleInvitationScreen',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [RESCHEDULE_SCREEN]: { appointment: Appointment; slug?: string };
    [RescheduleInvitationRoutes.RescheduleInvitation]: { appointment: Appointment; from?: string };
  }
}
