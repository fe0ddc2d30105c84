/*
 * Has the whole onboarding slice stored, and decides which stored records may come back.
 */
import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { OnboardingState } from './onboardingReducer';

/**
 * A missing or null currentStep fits; a steps field may be missing but not null.
 */
export const onboardingPersistence: SlicePersistence<OnboardingState> = {
  key: 'onboarding',
  version: 1,
  fits: is.partial({ currentStep: is.optional(is.text), steps: is.listOf(is.text) }),
};
