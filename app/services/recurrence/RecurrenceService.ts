import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { toInstant } from 'app/services/toInstant';
import { withoutNulls } from 'app/services/withoutNulls';
import type { Dayjs } from 'dayjs';
import { normalizeRecurringSessions } from './normalizeRecurringSessions';
import type {
  ChangedSchedule,
  DeletionReason,
  DeletionResult,
  RecurrenceValidation,
  RecurringSchedule,
  RecurringScheduleList,
} from './RecurringSchedule';
import { readValidation } from './readValidation';

const ENDPOINT_VERSION = 'v2';
const serviceV2 = new ApiService(Environment.SERVICES_API, `customer/${ENDPOINT_VERSION}`);
const serviceV1 = new ApiService(Environment.SERVICES_API);
const SCHEDULES = ['customer', 'recurring-schedule'];

interface Creation {
  appointmentId: Identifier;
  frequency: string;
  /** Without it the series keeps the weekday and time of the appointment. */
  startDate?: Dayjs;
  /** Where it was offered. */
  activationOrigin?: string;
}

interface Deletion {
  recurringScheduleId: Identifier;
  reason: DeletionReason;
  cancelSessions: boolean;
}

export const RecurrenceService = {
  /** Whether the appointment may start a series. Without an id the server proposes one. */
  async validateRecurring(appointmentId?: Identifier): Promise<RecurrenceValidation> {
    const path = serviceV2.getPath(['customer', 'validate-recurring'], appointmentId ? { appointmentId } : undefined);
    return readValidation(await VelmoriApiAdapter.get({ path, headers: await userHeaders() }));
  },

  async recurringSchedule({
    appointmentId,
    frequency,
    startDate,
    activationOrigin,
  }: Creation): Promise<RecurringSchedule> {
    const data = {
      activationOrigin: activationOrigin || undefined,
      startDate: startDate && toInstant(startDate, 'startDate'),
      frequency: frequency.toLowerCase(),
      source: 'mobile-app',
      appointmentId,
    };
    const request = { path: serviceV2.getPath(SCHEDULES), data, headers: await userHeaders() };
    const created = await VelmoriApiAdapter.post<RecurringSchedule | null>(request);
    if (created?.id === undefined) throw new Error('The reply holds no recurring schedule');
    return created;
  },

  async getRecurringSessions(): Promise<RecurringScheduleList> {
    const path = serviceV2.getPath(SCHEDULES, { active: true });
    const reply = await VelmoriApiAdapter.get<RecurringScheduleList | null>({ path, headers: await userHeaders() });
    // A failure leaves the list on screen; an empty one would replace it.
    if (!Array.isArray(reply?.recurringSchedules)) throw new Error('The reply holds no recurring schedules');
    return normalizeRecurringSessions(reply);
  },

  async deleteRecurrence({ reason, cancelSessions, recurringScheduleId }: Deletion): Promise<DeletionResult> {
    const choices = { cancelSessions, cancellationReason: reason.value };
    // The description may be the user's own words, so it stays out of the log.
    LoggerService.debug('deleteRecurrence', choices);
    const data = { ...choices, cancellationDescription: reason.label };
    const path = serviceV2.getPath([...SCHEDULES, recurringScheduleId]);
    return VelmoriApiAdapter.delete({ path, data, headers: await userHeaders() });
  },

  async editRecurrence(id: Identifier, frequency: string, date: Dayjs): Promise<ChangedSchedule> {
    const data = { frequency: frequency.toLowerCase(), datetime: toInstant(date, 'date') };
    LoggerService.debug('editRecurrence', data);
    const request = { path: serviceV1.getPath([...SCHEDULES, id]), data, headers: await userHeaders() };
    const reply = await VelmoriApiAdapter.put<RecurringSchedule | null>(request);
    return { ...withoutNulls(reply), id, frequency, originSessionDate: data.datetime };
  },
};
