/** Which services receive an event. */
export const EventsManagers = {
  FIREBASE: 'firebase',
  FACEBOOK: 'facebook',
  ALL: 'all',
} as const;

export type EventsManager = (typeof EventsManagers)[keyof typeof EventsManagers];
