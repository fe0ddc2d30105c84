import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { AppStateActionCreator } from './AppStateActionCreator';
import { AppStateActions } from './AppStateActions';

export interface AppState {
  /** No start so far has found a profile token. */
  firstRun: boolean;
  firstRunAfterUpdate: boolean;
  /** "unknown" when the app was in use before it kept count of its versions. */
  installVersion?: string;
  currentVersion?: string;
  updatedFromVersion?: string;
  /** True after a sign-up, false after a sign-in or an account recovery. */
  isNewUser?: boolean;
  /** The start-up work of this run has ended. */
  appReady: boolean;
  showBadgeDiaryAnalysis: boolean;
}

const initialState: AppState = {
  firstRun: true,
  firstRunAfterUpdate: false,
  appReady: false,
  showBadgeDiaryAnalysis: false,
};

export const appStateReducer = createReducer<AppState, ActionOf<typeof AppStateActionCreator>>(initialState, {
  [AppStateActions.SET_APP_READY]: (state) => ({ ...state, appReady: true }),
  [AppStateActions.SET_FIRST_RUN]: (state) => ({ ...state, firstRun: true }),
  [AppStateActions.SET_NOT_FIRST_RUN]: (state) => ({ ...state, firstRun: false }),
  [AppStateActions.SET_CURRENT_VERSION]: (state, { payload }) => ({
    ...state,
    updatedFromVersion: state.currentVersion,
    currentVersion: payload.version,
    firstRunAfterUpdate: state.currentVersion !== payload.version,
  }),
  [AppStateActions.SET_INSTALL_VERSION]: (state, { payload }) => ({ ...state, installVersion: payload.version }),
  [AppStateActions.SET_FIRST_RUN_AFTER_UPDATE]: (state, { payload }) => ({ ...state, ...payload }),
  [AppStateActions.SET_SHOW_BADGE_DIARY_ANALYSIS]: (state) => ({ ...state, showBadgeDiaryAnalysis: true }),
  [AppStateActions.SET_SEEN_BADGE_DIARY_ANALYSIS]: (state) => ({ ...state, showBadgeDiaryAnalysis: false }),
  [AppStateActions.SET_IS_NEW_USER]: (state, { payload }) => ({ ...state, ...payload }),
});
