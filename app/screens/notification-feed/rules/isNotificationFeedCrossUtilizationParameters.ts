import type { NotificationFeedParameters } from 'app/services/notification-feed/NotificationFeedItem';

interface CrossUtilizationParameters extends NotificationFeedParameters {
  professionalTypeRecommendation: string;
  professionalName: string;
}

/** Whether a notification recommends another kind of professional. */
export function isNotificationFeedCrossUtilizationParameters(
  parameters?: NotificationFeedParameters,
): parameters is CrossUtilizationParameters {
  return parameters?.professionalTypeRecommendation !== undefined && parameters.professionalName !== undefined;
}
