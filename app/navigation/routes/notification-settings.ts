export const MAIN_NOTIFICATION_SETTINGS = 'main-notification-settings';
export const ADVANCED_NOTIFICATION_SETTINGS = 'advanced-notification-settings';
