import isEqual from 'fast-deep-equal';
import type { ScheduledAlert, ScheduledAlertRecord, ScheduledAlerts } from './ScheduledAlert';

export type ScheduleAction =
  | { type: 'scheduled'; entry: ScheduledAlert }
  | { type: 'selected'; scheduleId: string; rivals: string[]; nowInSeconds: number; close: () => void }
  | { type: 'hidden' }
  | { type: 'withdrawn' }
  | { type: 'timePassed'; nowInSeconds: number };

export function scheduleReducer(records: ScheduledAlerts, action: ScheduleAction): ScheduledAlerts {
  switch (action.type) {
    case 'scheduled':
      return withEntry(records, action.entry);
    case 'selected':
      return mapRecords(records, (record) => {
        if (record.scheduleId === action.scheduleId) {
          return { ...record, state: 'displaying', active: false, close: action.close };
        }
        if (action.rivals.includes(record.scheduleId) && record.conflict.behavior === 'delay') {
          return { ...record, state: 'postponed', until: action.nowInSeconds + record.conflict.seconds };
        }
        return record;
      });
    case 'hidden':
      return mapRecords(records, (record) =>
        record.state === 'displaying' ? { ...record, state: 'displayed', close: undefined } : record,
      );
    // The prompt left the screen before anybody answered it, so it waits for another turn.
    case 'withdrawn':
      return mapRecords(records, (record) =>
        record.state === 'displaying' ? { ...record, state: 'waiting', active: true, close: undefined } : record,
      );
    case 'timePassed':
      return mapRecords(records, (record) =>
        record.until !== undefined && record.until <= action.nowInSeconds
          ? { ...record, state: 'waiting', until: undefined }
          : record,
      );
  }
}

function withEntry(records: ScheduledAlerts, entry: ScheduledAlert): ScheduledAlerts {
  const known = records.get(entry.scheduleId);
  const record: ScheduledAlertRecord = {
    ...entry,
    priority: entry.priority ?? known?.priority ?? 0,
    state: known?.state ?? 'waiting',
    until: known?.until,
    close: known?.close,
  };
  // Return the same map unless the terms have changed: a new one renders the features, which then schedule again, for
  // ever.
  if (known && isEqual(termsOf(known), termsOf(record))) return records;
  return new Map(records).set(entry.scheduleId, record);
}

function termsOf({ active, priority, conflict, conditions }: ScheduledAlertRecord) {
  return { active, priority, conflict, conditions };
}

function mapRecords(records: ScheduledAlerts, change: (record: ScheduledAlertRecord) => ScheduledAlertRecord) {
  const changed = [...records].map(([id, record]) => [id, change(record)] as const);
  return changed.some(([id, record]) => record !== records.get(id)) ? new Map(changed) : records;
}
