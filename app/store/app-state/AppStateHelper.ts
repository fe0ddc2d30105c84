import { device } from 'app/platform/device';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { storeRef } from 'app/store/storeRef';
import { AppStateActionCreator } from './AppStateActionCreator';
import { UNKNOWN_INSTALL_VERSION } from './UNKNOWN_INSTALL_VERSION';

/** Keeps count of first runs and of the app's versions. */
export const AppStateHelper = {
  async init() {
    const isFirstRun = await AppStateHelper.checkAppFirstRun();
    // Read after the storage has answered: a slow storage has not restored this slice before.
    const { currentVersion, installVersion } = storeRef.getState().appState;

    if (isFirstRun) {
      AppStateHelper.setupFirstRun(installVersion);
      AppStateHelper.setupBadgeDiaryAnalysis();
    } else {
      AppStateHelper.setupNotFirstRun(installVersion);
    }

    storeRef.dispatch(
      currentVersion === device.packageVersion
        ? AppStateActionCreator.setFirstRunAfterUpdate(false)
        : AppStateActionCreator.setCurrentVersion(device.packageVersion),
    );
  },

  async checkAppFirstRun() {
    return !(await storage.get(AsyncStorageKeys.UserProfileToken));
  },

  setupFirstRun(installVersion?: string) {
    if (!installVersion) storeRef.dispatch(AppStateActionCreator.setInstallVersion(device.packageVersion));
  },

  setupNotFirstRun(installVersion?: string) {
    if (!installVersion) storeRef.dispatch(AppStateActionCreator.setInstallVersion(UNKNOWN_INSTALL_VERSION));
    storeRef.dispatch(AppStateActionCreator.setNotFirstRun());
  },

  setupBadgeDiaryAnalysis() {
    storeRef.dispatch(AppStateActionCreator.setShowBadgeDiaryAnalysis());
  },

  seenBadgeDiaryAnalysis() {
    storeRef.dispatch(AppStateActionCreator.setSeenBadgeDiaryAnalysis());
  },
};
