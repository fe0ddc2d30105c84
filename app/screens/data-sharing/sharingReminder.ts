import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { dayjs } from 'app/utils/dates';

const KEY = 'DATA_SHARE_FEATURE_SEEN_DATE';
const INTERACTED = 'DATA_SHARE_FEATURE_INTERACTED';
const INTERVAL_DAYS = 7;

const write = (value: string) =>
  storage.set(KEY, value).catch((error) => LoggerService.error(error, { scope: 'sharingReminder' }));

/** Whether to ask somebody who has not decided yet. One answer counts for all professionals. */
export const sharingReminder = {
  end: () => write(INTERACTED),
  putOff: () => write(dayjs().format('DD/MM/YYYY')),

  async isDue(): Promise<boolean> {
    const stored = await storage.get(KEY);
    if (!stored) return true;
    if (stored === INTERACTED) return false;
    const putOffOn = dayjs(stored.split('/').reverse().join('-'));
    return dayjs().diff(putOffOn, 'day') >= INTERVAL_DAYS;
  },
};
