/**
 * Gives each step a value equal to its name, and derives the OnboardingStep type from those
 * values.
 */
export const OnboardingSteps = {
  Sliders: 'Sliders',
  Segmentation: 'Segmentation',
  Moodtracker: 'Moodtracker',
  Done: 'Done',
} as const;

export type OnboardingStep = (typeof OnboardingSteps)[keyof typeof OnboardingSteps];
