import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { MoodDiaryDay, MoodRecord } from './MoodRecord';

const address = () => new ApiService(Environment.APP_URL_API, 'mood-tracker').getPath();

export const MoodTrackerApi = {
  /** Without a `targetDate` the record is about now. */
  async track(timezone: string, emotion: Identifier, reasons?: Identifier[], note?: string, targetDate?: Date) {
    const data = { emotion, reasons, note: note || undefined, targetDate: targetDate?.toISOString(), timezone };
    const record = await VelmoriApiAdapter.post<MoodRecord | undefined>({ path: address(), data });
    if (!record?.emotion) throw new Error('The reply holds no mood record');
    return record;
  },

  async getDiary(startDate: Date, endDate: Date, timezone: string): Promise<{ entriesByDay: MoodDiaryDay[] }> {
    const range = `startDate=${startDate.toISOString()}&endDate=${endDate.toISOString()}`;
    const path = `${address()}?${range}&timezone=${encodeURIComponent(timezone)}`;
    const { entriesByDay } = await VelmoriApiAdapter.get<{ entriesByDay: MoodDiaryDay[] }>({ path });
    return { entriesByDay: entriesByDay.map(({ date, entries }) => ({ date, entries: entries.filter(isWhole) })) };
  },
};

function isWhole(record: MoodRecord | null): boolean {
  if (record?.emotion?.name) return true;
  LoggerService.error(new Error('A mood record has no emotion'), { scope: 'MoodTrackerApi', id: record?.id });
  return false;
}
