import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { RecurrenceState } from './RecurrenceState';

const schedule = is.record({ id: is.id, frequency: is.text });

export const recurrencePersistence: SlicePersistence<RecurrenceState> = {
  key: 'recurrence',
  version: 1,
  whitelist: ['recurringSessions'],
  fits: is.partial({ recurringSessions: is.optional(is.record({ recurringSchedules: is.listOf(schedule) })) }),
};
