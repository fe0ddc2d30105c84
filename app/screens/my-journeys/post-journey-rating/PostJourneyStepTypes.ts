/** The steps, in the order of the questionnaire. */
export const PostJourneyStepTypes = {
  Overall: 'overall',
  Reflection: 'reflection',
  CompleteClarity: 'completeClarity',
  SupportiveSharing: 'supportiveSharing',
  Checkout: 'checkout',
} as const;
export type PostJourneyStep = (typeof PostJourneyStepTypes)[keyof typeof PostJourneyStepTypes];
