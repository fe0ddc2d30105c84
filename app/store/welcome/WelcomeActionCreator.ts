import { WelcomeActions } from './WelcomeActions';
import type { WelcomeHistory } from './WelcomeHistory';

export const WelcomeActionCreator = {
  setIsLogged: () => ({ type: WelcomeActions.SET_IS_LOGGED }),
  welcomeReady: () => ({ type: WelcomeActions.SET_WELCOME_READY }),
  setNotInWelcomeFlow: () => ({ type: WelcomeActions.SET_NOT_IN_WELCOME_FLOW }),
  setInWelcomeFlow: () => ({ type: WelcomeActions.SET_IN_WELCOME_FLOW }),
  setWelcomeHistory: (onboarding: WelcomeHistory) => ({
    type: WelcomeActions.SET_WELCOME_HISTORY,
    payload: { onboarding },
  }),
  setWelcomeFinished: () => ({ type: WelcomeActions.SET_WELCOME_FINISHED }),
  setCompletedStep: (step: string) => ({ type: WelcomeActions.SET_COMPLETED_STEP, payload: { step } }),
  cleanWelcomeOnboarding: () => ({ type: WelcomeActions.CLEAN_WELCOME_ONBOARDING }),
  presentationSeen: () => ({ type: WelcomeActions.SET_PRESENTATION_SEEN }),
};
