import { accountRecoveryInProgress } from 'app/store/account-recovery/accountRecoverySelectors';
import { appStateAppReadySelector } from 'app/store/app-state/appStateSelectors';
import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';

const welcomeSelector = (state: RootState) => state.welcome;

export const welcomeSelectorIsFinish = (state: RootState) => state.welcome.isFinished;

export const welcomeSelectorInWelcomeFlow = (state: RootState) => state.welcome.isInWelcomeFlow;

export const welcomeReadySelector = (state: RootState) => state.welcome.isWelcomeReady;

export const welcomeHistorySelector = (state: RootState) => state.welcome.onboarding;

export const welcomeHomePresentationSelector = (state: RootState) => state.welcome.presentationSeen;

/** Makes a selector of everything that the gate decides by. */
export const welcomeConfigSelector = () =>
  createSelector(
    [welcomeSelector, (state: RootState) => state.account.session, appStateAppReadySelector, accountRecoveryInProgress],
    (welcome, session, appReady, isRecovering) => ({
      ...welcome,
      session,
      appReady,
      accountRecoveryInProgress: isRecovering,
    }),
  );

/** A session alone is not enough: in the middle of a sign-up or an account recovery nobody counts as signed in. */
export function welcomeSelectorUserIsLogged(state: RootState): boolean {
  const user = state.account.session.data;
  const isSigningUp = Boolean(state.welcome.onboarding) && !state.welcome.isFinished;
  return Boolean(user?.userId || user?.email) && !isSigningUp && !accountRecoveryInProgress(state);
}

const welcomeSelectorLoggedIn = (state: RootState) => state.welcome.isLoggedIn;

export const welcomeFinishedOrLoggedIn = (state: RootState) =>
  Boolean(welcomeSelectorIsFinish(state) || welcomeSelectorLoggedIn(state));
