import { ActivityAction, ResultCode, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { device } from './device';
import { os } from './os';
import { storage } from './storage';
import { notificationSettings } from './system-settings/notificationSettings';
import type { SystemSettings } from './system-settings/SystemSettings';

/** Before Android 14 an app has the permission from its installation on. */
const FIRST_API_LEVEL_TO_ASK = 34;
// The prefix lets it outlive a sign-out, as the permission does.
const EXACT_ALARMS_KEY = 'persist:exact-alarms-granted';

export const systemSettings: SystemSettings = {
  ...notificationSettings,
  openSettings: () => Linking.openSettings(),
  canOpenSettings: async () => true,
  // The app draws from edge to edge, so the bottom inset is the bar.
  getSoftMenuBarHeight: async () => initialWindowMetrics?.insets.bottom ?? 0,

  // No library of ours reads this permission, so the user's last answer stands for it. Should it be taken back
  // later, reminders still come, only less punctually.
  checkIsScheduleExactAlarmPermission: async () =>
    Number(os.version) < FIRST_API_LEVEL_TO_ASK || (await storage.get(EXACT_ALARMS_KEY)) === 'true',

  async askScheduleExactAlarmPermission() {
    const { resultCode } = await startActivityAsync(ActivityAction.REQUEST_SCHEDULE_EXACT_ALARM, {
      data: `package:${device.bundleId}`,
    });
    const isGranted = resultCode === ResultCode.Success;
    await storage.set(EXACT_ALARMS_KEY, String(isGranted));
    return isGranted;
  },
};
