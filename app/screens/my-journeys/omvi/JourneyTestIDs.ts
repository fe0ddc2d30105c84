export const JourneyTestIDs = {
  ContentNoSessionSchedule: 'JourneyTestIDs-ContentNoSessionSchedule',
  TagSessionJourneyToday: 'JourneyTestIDs-TagSessionJourneyToday',
  TagSessionJourneyCancelled: 'JourneyTestIDs-TagSessioJourneyCancelled',
  TagSessionJourneyScheduled: 'JourneyTestIDs-TagSessioJourneyScheduled',
  TagSessionJourneyFinished: 'JourneyTestIDs-TagSessioJourneyFinished',
  ButtonEnterSession: 'JourneyTestIDs-ButtonEnterSession',
  TextSessionDate: 'JourneyTestIDs-TextSessionDate',
  ButtonJourneyCompleteOmviRenew: 'JourneyTestIds-ButtonJourneyCompleteOmviRenew',
} as const;
