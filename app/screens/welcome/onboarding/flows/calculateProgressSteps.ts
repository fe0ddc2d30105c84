import type { FormattedWelcomeConfig } from './WelcomeConfig';

type Position = Pick<FormattedWelcomeConfig, 'totalCompleted' | 'currentIndex' | 'totalSteps'>;

/** In percent. The index of a resumed run counts from its first remaining step, that of a fresh run from the start. */
export function calculateProgressSteps({ totalCompleted, currentIndex, totalSteps }: Position): number {
  if (totalCompleted === totalSteps) return 100;
  const stepsBefore = currentIndex < totalCompleted ? totalCompleted + currentIndex : currentIndex;
  return ((stepsBefore + 1) / totalSteps) * 100 || 0;
}
