/** The ids of a card's actions. They are also what their click events report. */
export const MySessionButtonAction = {
  CancelSession: 'cancel-session',
  RescheduleInvitation: 'reschedule-invitation',
  Chat: 'open-chat',
  ConfirmRescheduling: 'confirm-rescheduling',
  DataSharingAccesses: 'data-sharing-accesses',
  OpenMap: 'open-map',
  ConfirmInvitation: 'confirm-invitation',
  RefuseInvitation: 'refuse-invitation',
  MakePayment: 'make-payment',
  RatingSession: 'rating-session',
  Reschedule: 'reschedule',
  ScheduleSession: 'schedule-session',
  StartSession: 'start-session',
  Receipt: 'generate-receipt',
  Declaration: 'generate-declaration',
  InitialReception: 'initial-reception',
} as const;

export type CardAction = (typeof MySessionButtonAction)[keyof typeof MySessionButtonAction];
