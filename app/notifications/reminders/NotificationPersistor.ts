import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { jsonWithDates } from 'app/utils/jsonWithDates';
import { tryTwice } from 'app/utils/tryTwice';
import { parseRecords } from './parseRecords';
import type { RecordsByScheduler, ScheduledNotificationRecord } from './ScheduledNotificationRecord';

/** Android's notification ids are signed 32-bit numbers. */
const ID_LIMIT = 2 ** 31;

/** The registry of reminders. Each change shows in memory at once; its promise is that of the save. */
export class NotificationPersistorClass {
  /** Wait for this before a change of the registry: what was stored replaces what is in memory. Never fails. */
  readonly loaded: Promise<void> = this.load();

  private savedNotifications: RecordsByScheduler = {};
  // Counting on from the clock keeps ids apart within one millisecond, and from those of earlier runs.
  private lastId = Date.now() * 10;

  get(): RecordsByScheduler;
  get(schedulerId: string): ScheduledNotificationRecord[];
  get(schedulerId?: string) {
    return schedulerId === undefined ? this.savedNotifications : (this.savedNotifications[schedulerId] ?? []);
  }

  /** Ends the pause, though other paused reminders stay silent: the README says what a second kind has to do. */
  async add(record: ScheduledNotificationRecord): Promise<void> {
    this.savedNotifications[record.schedulerId] = [...this.get(record.schedulerId), record];
    await Promise.all([this.update(), this.setPauseFlag(false)]);
  }

  /** Puts the record in the place of the one with its id. */
  replace(record: ScheduledNotificationRecord): Promise<void> {
    const { schedulerId } = record;
    this.savedNotifications[schedulerId] = this.get(schedulerId).map((old) => (old.id === record.id ? record : old));
    return this.update();
  }

  /** One record, or without a record id all of the scheduler's. */
  remove(schedulerId: string, recordId?: number): Promise<void> {
    const records = this.savedNotifications[schedulerId];
    if (recordId === undefined) delete this.savedNotifications[schedulerId];
    else if (records) this.savedNotifications[schedulerId] = records.filter(({ id }) => id !== recordId);
    return this.update();
  }

  removeAll(): Promise<void> {
    this.savedNotifications = {};
    return this.update();
  }

  update(): Promise<void> {
    return storage.set(AsyncStorageKeys.ScheduledNotifications, jsonWithDates.stringify(this.savedNotifications));
  }

  generateUniqueId(): number {
    this.lastId = (this.lastId + 1) % ID_LIMIT;
    return this.lastId;
  }

  pauseAll(): Promise<void> {
    return this.markAll(true);
  }

  unPauseAll(): Promise<void> {
    return this.markAll(false);
  }

  async isScheduledPaused(): Promise<boolean> {
    return Boolean(Number(await storage.get(AsyncStorageKeys.PausedScheduledNotifications)));
  }

  setPauseFlag(isPaused: boolean): Promise<void> {
    return storage.set(AsyncStorageKeys.PausedScheduledNotifications, isPaused ? '1' : '0');
  }

  private async markAll(paused: boolean): Promise<void> {
    for (const [schedulerId, records] of Object.entries(this.savedNotifications)) {
      this.savedNotifications[schedulerId] = records.map((record) => ({ ...record, paused }));
    }
    await Promise.all([this.setPauseFlag(paused), this.update()]);
  }

  private async load(): Promise<void> {
    try {
      const text = await tryTwice(() => storage.get(AsyncStorageKeys.ScheduledNotifications));
      this.savedNotifications = parseRecords(text ?? '{}');
    } catch (error) {
      LoggerService.error(error, { scope: 'NotificationPersistor.load' });
    }
  }
}

export const NotificationPersistor = new NotificationPersistorClass();
