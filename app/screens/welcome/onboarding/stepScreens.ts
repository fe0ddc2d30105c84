import type { StepScreens } from './flows/WelcomeFlow';

/** The page of each step. */
export const stepScreens: StepScreens = {};
