import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { device } from './device';
import { hasExactAlarms } from './system-settings/hasExactAlarms';
import { notificationSettings } from './system-settings/notificationSettings';
import type { SystemSettings } from './system-settings/SystemSettings';

export const systemSettings: SystemSettings = {
  ...notificationSettings,
  openSettings: () => Linking.openSettings(),
  canOpenSettings: async () => true,
  // The app draws from edge to edge, so the bottom inset is the bar.
  getSoftMenuBarHeight: async () => initialWindowMetrics?.insets.bottom ?? 0,
  checkIsScheduleExactAlarmPermission: hasExactAlarms,

  async askScheduleExactAlarmPermission() {
    // It ends when the user comes back from the phone's settings.
    await startActivityAsync(ActivityAction.REQUEST_SCHEDULE_EXACT_ALARM, { data: `package:${device.bundleId}` });
    return hasExactAlarms();
  },
};
