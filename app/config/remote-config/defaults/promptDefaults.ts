import { Environment } from 'app/config/environment/Environment';

export const promptDefaults = {
  /** Regular expressions: an analytics event whose name matches one is not sent. */
  ACTION_TRACKER_BLACKLIST: [] as string[],
  MAUTIC_NOTIFICATION_CALLBACK_URL: Environment.CRM_PUSH_CALLBACK_URL,
  NOTIFICATION_PERMISSION_RETRY_DAYS: 14,
  CHAT_NOTIFICATION_PERMISSION_RETRY_DAYS: 1,
  COMPLETE_PROFILE_ALERT_ENABLED: false,
  COMPLETE_PROFILE_RETRY_DAYS: 7,
  CONFIG_MODAL_CARE_SCREENING: { visible: false, daysToRemember: 7 },
  ANDROID_APP_REVIEW_URL: Environment.GOOGLE_PLAY_STORE_URL,
  IOS_APP_REVIEW_URL: `${Environment.APPLE_APP_STORE_URL}?action=write-review`,
};
