import { os } from 'app/platform/os';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { WelcomeActionCreator } from './WelcomeActionCreator';
import { WelcomeActions } from './WelcomeActions';
import type { WelcomeHistory } from './WelcomeHistory';

export interface WelcomeState {
  /** The gate has decided where the app starts. Links and pushes wait for it. */
  isWelcomeReady: boolean;
  onboarding?: WelcomeHistory;
  /** The focused route belongs to the welcome stack. */
  isInWelcomeFlow: boolean;
  presentationSeen: boolean;
  /** The user signed in on the welcome's own screen. */
  isLoggedIn?: boolean;
  /** The user went through the whole sign-up. */
  isFinished?: boolean;
}

const initialState: WelcomeState = {
  isWelcomeReady: false,
  isInWelcomeFlow: true,
  presentationSeen: os.name === 'ios',
};

export const welcomeReducer = createReducer<WelcomeState, ActionOf<typeof WelcomeActionCreator>>(initialState, {
  [WelcomeActions.SET_IS_LOGGED]: (state) => ({ ...state, isLoggedIn: true }),
  [WelcomeActions.SET_WELCOME_READY]: (state) => ({ ...state, isWelcomeReady: true }),
  [WelcomeActions.SET_NOT_IN_WELCOME_FLOW]: (state) => ({ ...state, isInWelcomeFlow: false }),
  [WelcomeActions.SET_IN_WELCOME_FLOW]: (state) => ({ ...state, isInWelcomeFlow: true }),
  [WelcomeActions.SET_WELCOME_HISTORY]: (state, { payload }) => ({
    ...state,
    onboarding: { ...state.onboarding, ...payload.onboarding },
  }),
  [WelcomeActions.SET_WELCOME_FINISHED]: (state) => ({ ...state, isFinished: true, onboarding: undefined }),
  [WelcomeActions.SET_COMPLETED_STEP]: (state, { payload }) => {
    const steps = state.onboarding?.completedSteps;
    return steps ? { ...state, onboarding: { ...state.onboarding, completedSteps: [...steps, payload.step] } } : state;
  },
  [WelcomeActions.CLEAN_WELCOME_ONBOARDING]: (state) => ({
    ...state,
    isWelcomeReady: false,
    onboarding: undefined,
    isFinished: false,
    isLoggedIn: false,
  }),
  [WelcomeActions.SET_PRESENTATION_SEEN]: (state) => ({ ...state, presentationSeen: true }),
});
