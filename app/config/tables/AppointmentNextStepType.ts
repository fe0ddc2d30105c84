/** What the server proposes after a session. */
export const AppointmentNextStepType = {
  RateSession: 'session-rating',
  BookSession: 'session-booking',
  TrackMood: 'track-mood',
  Redirect: 'redirect',
} as const;

export type AppointmentNextStepType = (typeof AppointmentNextStepType)[keyof typeof AppointmentNextStepType];
