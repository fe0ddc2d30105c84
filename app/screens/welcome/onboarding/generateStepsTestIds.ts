import type { WelcomeStep } from './flows/WelcomeSteps';

export function generateStepsTestIds(step: WelcomeStep) {
  return { container: `WelcomeScreenTestID-${step}`, input: `VelmoriTextInputTestID-${step}` };
}
