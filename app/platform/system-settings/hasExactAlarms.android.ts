import notifee, { AndroidNotificationSetting } from 'react-native-notify-kit';

/** Asks the system each time: the user can give and take the permission in the phone's settings. */
export async function hasExactAlarms(): Promise<boolean> {
  const { android } = await notifee.getNotificationSettings();
  return android.alarm !== AndroidNotificationSetting.DISABLED;
}
