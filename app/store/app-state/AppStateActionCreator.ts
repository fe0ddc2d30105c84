import { AppStateActions } from './AppStateActions';

export const AppStateActionCreator = {
  setAppReady: () => ({ type: AppStateActions.SET_APP_READY }),
  setFirstRun: () => ({ type: AppStateActions.SET_FIRST_RUN }),
  setNotFirstRun: () => ({ type: AppStateActions.SET_NOT_FIRST_RUN }),
  setCurrentVersion: (version: string) => ({ type: AppStateActions.SET_CURRENT_VERSION, payload: { version } }),
  setInstallVersion: (version: string) => ({ type: AppStateActions.SET_INSTALL_VERSION, payload: { version } }),
  setFirstRunAfterUpdate: (firstRunAfterUpdate: boolean) => ({
    type: AppStateActions.SET_FIRST_RUN_AFTER_UPDATE,
    payload: { firstRunAfterUpdate },
  }),
  setShowBadgeDiaryAnalysis: () => ({ type: AppStateActions.SET_SHOW_BADGE_DIARY_ANALYSIS }),
  setSeenBadgeDiaryAnalysis: () => ({ type: AppStateActions.SET_SEEN_BADGE_DIARY_ANALYSIS }),
  setIsNewUser: (isNewUser: boolean) => ({ type: AppStateActions.SET_IS_NEW_USER, payload: { isNewUser } }),
};
