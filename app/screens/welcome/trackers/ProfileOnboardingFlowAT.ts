import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { createOnboardingTrackers, type OnboardingTrackers } from './createOnboardingTrackers';

const trackers = createOnboardingTrackers(SCOPE_TYPE.Profile);

// Analytics has always recorded saved personal data under the sign-up's event.
export const ProfileOnboardingFlowAT: OnboardingTrackers = { ...trackers, personalData: trackers.signup };
