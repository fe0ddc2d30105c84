// The values go to the server and into events as they are written, and are offered in this order.

export const JourneyOverallReaction = { Bad: 'bad', Good: 'good', Great: 'great' } as const;
export type JourneyOverallReaction = (typeof JourneyOverallReaction)[keyof typeof JourneyOverallReaction];

export const JourneyDifficultyReason = {
  ManySessions: 'MANY_SESSIONS',
  MeaninglessEvaluations: 'MEANINGLESS_EVALUATIONS',
  LongOrDifficultContent: 'LONG_OR_DIFFICULT_CONTENT',
  LackOfClarity: 'LACK_OF_CLARITY',
  OtherReason: 'OTHER_REASON',
} as const;

export const JourneyHighlightPoint = {
  ProfessionalConduct: 'PROFESSIONAL_CONDUCT',
  PracticalGuidance: 'PRACTICAL_GUIDANCE',
  ContentAndSessions: 'CONTENT_AND_SESSIONS',
  PlatformEaseOfUse: 'PLATFORM_EASE_OF_USE',
} as const;

export const JourneyStepClarity = {
  ClearAndMadeSense: 'CLEAR_AND_MADE_SENSE',
  UnderstoodWithDoubts: 'UNDERSTOOD_WITH_DOUBTS',
  NotClear: 'NOT_CLEAR',
} as const;

/** Null until its step has been answered. */
export interface JourneyRatingAnswers {
  overall: JourneyOverallReaction | null;
  reflection: string[] | null;
  otherDifficulty: string | null;
  completeClarity: string | null;
  supportiveSharing: string | null;
}

export interface JourneyRatingExistence {
  exists: boolean;
}
