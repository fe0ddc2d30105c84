// The order of the members is the order in which the sheet offers them.

export const OverallReactionTypes = { Bad: 'bad', Good: 'good', Great: 'great' } as const;
export type OverallReaction = (typeof OverallReactionTypes)[keyof typeof OverallReactionTypes];

export const FirstSessionBadRatingTypes = {
  TechnicalIssues: 'technical-issues',
  ProfessionalNoShow: 'professional-no-show',
  BadMatch: 'bad-match',
  Misbehavior: 'misbehavior',
  Other: 'other',
} as const;

export const NextSessionBadRatingTypes = {
  TechnicalIssues: 'technical-issues',
  ProfessionalNoShow: 'professional-no-show',
  StillAdapting: 'still-adapting',
  UnmetExpectations: 'unmet-expectations',
  Other: 'other',
} as const;

export const BadRatingTypes = {
  TechnicalIssues: 'technical-issues',
  ProfessionalNoShow: 'professional-no-show',
  BadMatch: 'bad-match',
  Misbehavior: 'misbehavior',
  StillAdapting: 'still-adapting',
  UnmetExpectations: 'unmet-expectations',
  Other: 'other',
} as const;
export type BadRatingReason = (typeof BadRatingTypes)[keyof typeof BadRatingTypes];

export const GoodRatingTypes = {
  WelcomeFeeling: 'welcome-feeling',
  GoodMatch: 'good-match',
  Helpful: 'helpful',
  EasyToSchedule: 'easy-to-schedule',
  Other: 'other',
} as const;
export type GoodRatingReason = (typeof GoodRatingTypes)[keyof typeof GoodRatingTypes];

export type RatingReason = BadRatingReason | GoodRatingReason;
