import { exposeControl, record } from './recorder';
import { notificationSettings } from './system-settings/notificationSettings';
import type { SystemSettings } from './system-settings/SystemSettings';

const DOOR = 'systemSettings';

type ExactAlarmPermission = 'granted' | 'undecided' | 'denied';
// As on a new phone since Android 14.
let exactAlarms: ExactAlarmPermission = 'undecided';

/** The browser's stand-in. It has no settings page to open, and only records that it was asked to. */
export const systemSettings: SystemSettings = {
  ...notificationSettings,
  openSettings: async () => record(DOOR, 'openSettings'),
  canOpenSettings: async () => false,
  getSoftMenuBarHeight: async () => 0,
  checkIsScheduleExactAlarmPermission: async () => exactAlarms === 'granted',
  async askScheduleExactAlarmPermission() {
    record(DOOR, 'askScheduleExactAlarmPermission');
    // Plays a user who says yes when asked; set "denied" for one who refuses.
    if (exactAlarms === 'undecided') exactAlarms = 'granted';
    return exactAlarms === 'granted';
  },
};

/** The notification permission and the channels follow the local notifications' control. */
export const systemSettingsControl = {
  setExactAlarms(permission: ExactAlarmPermission): void {
    exactAlarms = permission;
  },
};
exposeControl(DOOR, systemSettingsControl);
