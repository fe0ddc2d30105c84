export const JourneysSurveysNames = { Screening: 'guided-journey-triage-survey' } as const;
