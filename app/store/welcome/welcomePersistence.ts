import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { WelcomeState } from './welcomeReducer';

export const welcomePersistence: SlicePersistence<WelcomeState> = {
  key: 'welcome',
  version: 1,
  blacklist: ['isWelcomeReady', 'isInWelcomeFlow'],
  fits: is.partial({
    onboarding: is.optional(is.partial({ completedFlows: is.listOf(is.text), completedSteps: is.listOf(is.text) })),
    presentationSeen: is.boolean,
    isLoggedIn: is.optional(is.boolean),
    isFinished: is.optional(is.boolean),
  }),
};
