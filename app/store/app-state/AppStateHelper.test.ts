import { device } from 'app/platform/device';
import { storage } from 'app/platform/storage';
import { createAppStore } from 'app/store/createAppStore';
import { AppStateHelper } from './AppStateHelper';

const now = device.packageVersion;

test.each([
  [
    'a fresh install',
    false,
    {},
    {
      firstRun: true,
      installVersion: now,
      currentVersion: now,
      firstRunAfterUpdate: true,
      showBadgeDiaryAnalysis: true,
    },
  ],
  [
    'a token from before versions were kept',
    true,
    {},
    { firstRun: false, installVersion: 'unknown', showBadgeDiaryAnalysis: false },
  ],
  [
    'an update',
    true,
    { installVersion: '1.0.0', currentVersion: '2.0.0' },
    { installVersion: '1.0.0', updatedFromVersion: '2.0.0', currentVersion: now, firstRunAfterUpdate: true },
  ],
  [
    'the start after it',
    true,
    { currentVersion: now, updatedFromVersion: '2.0.0', firstRunAfterUpdate: true },
    { updatedFromVersion: '2.0.0', firstRunAfterUpdate: false },
  ],
])('what the app knows of earlier runs: %s', async (_case, hasToken, stored, expected) => {
  if (hasToken) await storage.set('user-profile-token', 'mark');
  const appState = {
    firstRun: true,
    firstRunAfterUpdate: false,
    appReady: false,
    showBadgeDiaryAnalysis: false,
    ...stored,
  };
  const { store } = createAppStore({ appState });

  await AppStateHelper.init();

  expect(store.getState().appState).toMatchObject(expected);
});
