export const RESCHEDULE_SCREEN = 'reschedule';

export const RescheduleInvitationRoutes = {
  Main: 'RescheduleInvitationMain',
  RescheduleInvitation: 'RescheduleInvitationScreen',
} as const;
