import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';

interface JourneyRatingRequest {
  shouldOpenModal: boolean;
  journeyId: string;
  journeyType: string;
}

const JOURNEY_ID_IN_LINK = /journey-survey\/([^/?#]+)/i;

/** Whether a notification asks to rate a journey in a sheet, and which journey. A value that is missing there is ''. */
export function isNotificationFeedForPostJourneyRating(notification?: NotificationFeedItem): JourneyRatingRequest {
  const { link, openType, parameters } = notification ?? {};
  if (!link || !openType?.app) return { shouldOpenModal: false, journeyId: '', journeyType: '' };

  const journeyId = link.match(JOURNEY_ID_IN_LINK)?.[1] ?? '';
  return {
    shouldOpenModal: journeyId !== '' && openType.app.toLowerCase() === 'modal',
    journeyId,
    journeyType: parameters?.journeyType ?? '',
  };
}
