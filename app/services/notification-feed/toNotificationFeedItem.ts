import { isRecord } from 'app/utils/isRecord';
import type { NotificationFeedItem, NotificationFeedParameters } from './NotificationFeedItem';

/** An item needs an id, a date to be sorted by and something to say. Any other field is kept only when it fits. */
export function toNotificationFeedItem(record: unknown): NotificationFeedItem | undefined {
  if (!isRecord(record)) return undefined;
  const { id, createdAt, openType, parameters } = record;
  const title = textOf(record.title);
  const description = textOf(record.description);
  if (typeof id !== 'number' || !isDateText(createdAt) || !(title || description)) return undefined;

  return {
    id,
    createdAt,
    title,
    description: description ?? '',
    seen: record.seen === true,
    interacted: record.interacted === true,
    image: textOf(record.image),
    link: textOf(record.link),
    openType: isRecord(openType) ? { app: textOf(openType.app) } : undefined,
    actionTracker: textOf(record.actionTracker),
    parameters: isRecord(parameters) ? toParameters(parameters) : undefined,
  };
}

function toParameters(record: Record<string, unknown>): NotificationFeedParameters {
  return {
    professionalTypeRecommendation: textOf(record.professionalTypeRecommendation),
    professionalName: textOf(record.professionalName),
    // The server has used both names for the professional's picture.
    image: textOf(record.image) || textOf(record.professionalAvatar),
    journeyType: textOf(record.journeyType),
  };
}

function textOf(value: unknown): string | undefined {
  return typeof value === 'string' ? value : undefined;
}

function isDateText(value: unknown): value is string {
  return typeof value === 'string' && !Number.isNaN(Date.parse(value));
}
