/** Why the search for professionals is closed to the user. */
export const PendingBlockSearch = {
  PaymentOnlyWithSubActivation: 'complete-activation',
  CoordinatedCarePendentScreening: 'pendent-screening',
  CoordinatedCareSearchBlocked: 'blocked-search',
} as const;

export type PendingBlockSearch = (typeof PendingBlockSearch)[keyof typeof PendingBlockSearch];
