/*
 * Saves mood records and reads the diary of a range of dates. Both replies pass through
 * toMoodRecord, which is given a date to fall back on: the target date or the present time for a
 * save, the day's own date for the diary.
 */
import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { listIn } from 'app/services/listIn';
import { readList } from 'app/services/readList';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { isRecord } from 'app/utils/isRecord';
import type { MoodDiaryDay } from './MoodRecord';
import { toMoodRecord } from './toMoodRecord';

const address = () => new ApiService(Environment.APP_URL_API, 'mood-tracker').getPath();

export const MoodTrackerApi = {
  /** Without a `targetDate` the record is about now. */
  async track(timezone: string, emotion: Identifier, reasons?: Identifier[], note?: string, targetDate?: Date) {
    // An empty note becomes undefined, so it counts as no note.
    const data = { emotion, reasons, note: note || undefined, targetDate: targetDate?.toISOString(), timezone };
    // Taken before the request, so a slow reply does not move the fallback date.
    const now = new Date().toISOString();
    const record = toMoodRecord(await VelmoriApiAdapter.post({ path: address(), data }), data.targetDate ?? now);
    if (!record) throw new Error('The reply holds no mood record');
    return record;
  },

  async getDiary(startDate: Date, endDate: Date, timezone: string): Promise<{ entriesByDay: MoodDiaryDay[] }> {
    const range = `startDate=${startDate.toISOString()}&endDate=${endDate.toISOString()}`;
    // The zone is escaped because its name may hold a slash: "America/Sao_Paulo" becomes
    // "America%2FSao_Paulo".
    const path = `${address()}?${range}&timezone=${encodeURIComponent(timezone)}`;
    return {
      entriesByDay: readList(listIn(await VelmoriApiAdapter.get({ path }), 'entriesByDay'), toDay, 'diary days'),
    };
  },
};

function toDay(record: unknown): MoodDiaryDay | undefined {
  const { date, entries } = isRecord(record) ? record : {};
  if (typeof date !== 'string') return undefined;
  // A day whose entries are null or missing stays in the diary with an empty list.
  return { date, entries: readList(entries ?? [], (entry) => toMoodRecord(entry, date), 'mood records') };
}
