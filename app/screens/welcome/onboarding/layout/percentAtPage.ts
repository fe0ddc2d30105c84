import type { FormattedWelcomeConfig } from 'app/screens/welcome/onboarding/flows/WelcomeConfig';

/** What the progress bar shows. The steps that a resumed run no longer holds count as done, so it never falls back. */
export function percentAtPage(
  { steps, totalSteps }: Pick<FormattedWelcomeConfig, 'steps' | 'totalSteps'>,
  page: number,
): number {
  const doneBeforeThisRun = totalSteps - steps.length;
  return ((doneBeforeThisRun + page + 1) * 100) / totalSteps;
}
