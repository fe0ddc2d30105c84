/** Keys of the key-value storage. Signing out removes them all, but for those that `clearSafe` names. */
export const AsyncStorageKeys = {
  SearchHistory: 'searchHistory',
  AnalyticsUser: 'analytics_user',
  CRMTagsStorage: 'CRM_TAGS_STORAGE',
  DidAskForPermissions: 'DID_ASK_FOR_PERMISSIONS',
  HadChatWithProfessional: 'HAD_CHAT_WITH_PROFESSIONAL',
  MainSyncTimestamp: 'main_sync_timestamp',
  MainMessageLog: 'main_message_log',
  Filters: 'LIBRARY_FILTERS',
  NotificationsStatus: 'notifications-status',
  OneSignalIDs: 'onesignal-data',
  PreloadedVoucherCode: 'preloaded-voucher-codes',
  /** Holds a mark that there is a profile token; the token itself lies in protected storage. */
  UserProfileToken: 'user-profile-token',
  Session: 'VELMORI_JWT_2',
  ScheduledNotifications: 'ScheduledNotifications',
  PausedScheduledNotifications: 'PausedScheduledNotifications',
  WeeklyUnlockedAnalysisModal: 'WeeklyUnlockedAnalysisModal',
  MinimumVersionToWelcomeFlow: 'MinimumVersionToWelcomeFlow',
  ReleasedWelcomeFlow: 'ReleasedWelcomeFlow',
  DependentInvitation: 'DependentInvitation',
  UserNotificationToken: 'token:user-push-notification',
  MauticNotificationData: 'mautic:notification-data',
  /** When the profile menu first listed each of its new rows, which are marked as new for a while. */
  NewSeal: 'SelectorPersistency::new-seal',
  /** Who was signed in last. Its prefix lets it outlive the sign-out. */
  LastSessionUserId: 'persist:last-session-user-id',
  /** Set while a server holds the push token for somebody who has signed out. */
  StrayPushToken: 'persist:stray-push-token',
} as const;

/**
 * Followed by a session's id: how that session is being paid outside the app. A sign-out keeps all keys that begin with
 * "persist:". Otherwise the person would be asked to pay again when they return.
 */
export const AGREED_PAYMENT = 'persist:agreed-payment-';
