import { isRecord } from 'app/utils/isRecord';
import { jsonWithDates } from 'app/utils/jsonWithDates';
import type { RecordsByScheduler } from './ScheduledNotificationRecord';

/** Throws for a text that is not the registry's. */
export function parseRecords(text: string): RecordsByScheduler {
  const stored = jsonWithDates.parse(text);
  if (!isRegistry(stored)) throw new TypeError('The stored reminders have an unknown shape.');
  return stored;
}

function isRegistry(value: unknown): value is RecordsByScheduler {
  return isRecord(value) && Object.values(value).every((list) => Array.isArray(list) && list.every(isReminder));
}

function isReminder(value: unknown): boolean {
  return (
    isRecord(value) &&
    isRecord(value.notification) &&
    Array.isArray(value.notificationIds) &&
    value.date instanceof Date
  );
}
