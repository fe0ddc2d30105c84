import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import { isNotificationFeedCrossUtilizationParameters } from './isNotificationFeedCrossUtilizationParameters';
import { isNotificationFeedForPostJourneyRating } from './isNotificationFeedForPostJourneyRating';

export type Destination =
  | { kind: 'recommendation'; professionalType: string; professionalName: string; pictureUrl?: string }
  | { kind: 'journeyRating'; journeyId: string; journeyType: string }
  | { kind: 'link' };

/** Which of the three ways opens a notification. The first that fits wins. */
export function destinationOf(notification: NotificationFeedItem): Destination {
  const { parameters } = notification;
  if (isNotificationFeedCrossUtilizationParameters(parameters)) {
    const { professionalTypeRecommendation: professionalType, professionalName, image: pictureUrl } = parameters;
    return { kind: 'recommendation', professionalType, professionalName, pictureUrl };
  }

  const { shouldOpenModal, journeyId, journeyType } = isNotificationFeedForPostJourneyRating(notification);
  if (shouldOpenModal && journeyType) return { kind: 'journeyRating', journeyId, journeyType };

  return { kind: 'link' };
}
