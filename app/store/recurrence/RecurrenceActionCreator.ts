import type { Identifier } from 'app/services/Identifier';
import type {
  ChangedSchedule,
  RecurrenceValidation,
  RecurringSchedule,
  RecurringScheduleList,
} from 'app/services/recurrence/RecurringSchedule';
import type { Dayjs } from 'dayjs';
import { RecurrenceActions as Types } from './RecurrenceActions';

export const RecurrenceActionCreator = {
  check: {
    request: () => ({ type: Types.VALIDATE_RECURRING_REQUEST }),
    success: (data: RecurrenceValidation) => ({ type: Types.VALIDATE_RECURRING_SUCCESS, payload: { data } }),
    failure: (error: string) => ({ type: Types.VALIDATE_RECURRING_FAILURE, payload: { error } }),
  },
  send: {
    request: () => ({ type: Types.RECURRING_SCHEDULE_REQUEST }),
    success: (recurrence: RecurringSchedule) => ({ type: Types.RECURRING_SCHEDULE_SUCCESS, payload: { recurrence } }),
    failure: (error: string) => ({ type: Types.RECURRING_SCHEDULE_FAILURE, payload: { error } }),
  },
  setRecurrenceFrequency: (frequency?: string) => ({ type: Types.SET_RECURRENCE_FREQUENCY, payload: { frequency } }),
  setRecurrenceConfirmation: (isConfirmed: boolean) => ({
    type: Types.SET_RECURRENCE_CONFIRMATION,
    payload: { isConfirmed },
  }),
  customSchedule: {
    setRecurrenceDate: (date?: Dayjs) => ({ type: Types.SET_RECURRENCE_CUSTOM_DATE, payload: { date } }),
    setRecurrenceFrequency: (frequency?: string) => ({
      type: Types.SET_RECURRENCE_CUSTOM_FREQUENCY,
      payload: { frequency },
    }),
    setRecurrenceConfirmation: (isConfirmed: boolean) => ({
      type: Types.SET_RECURRENCE_CUSTOM_CONFIRMATION,
      payload: { isConfirmed },
    }),
  },
  clear: () => ({ type: Types.CLEAR }),
  fetch: {
    request: () => ({ type: Types.RECURRING_SESSIONS_REQUEST }),
    success: (data: RecurringScheduleList) => ({ type: Types.RECURRING_SESSIONS_SUCCESS, payload: { data } }),
    failure: (error: string) => ({ type: Types.RECURRING_SESSIONS_FAILURE, payload: { error } }),
  },
  delete: {
    request: () => ({ type: Types.DELETE_RECURRENCE_REQUEST }),
    success: (recurringScheduleId: Identifier) => ({
      type: Types.DELETE_RECURRENCE_SUCCESS,
      payload: { recurringScheduleId },
    }),
    failure: (error: string) => ({ type: Types.DELETE_RECURRENCE_FAILURE, payload: { error } }),
  },
  setSelectedRecurrence: (recurrence?: RecurringSchedule) => ({
    type: Types.SET_SELECTED_RECURRENCE,
    payload: { recurrence },
  }),
  edit: {
    setRecurrenceDate: (date?: Dayjs) => ({ type: Types.SET_RECURRENCE_EDITING_DATE, payload: { date } }),
    setRecurrenceFrequency: (frequency?: string) => ({
      type: Types.SET_RECURRENCE_EDITING_FREQUENCY,
      payload: { frequency },
    }),
    setRecurrenceConfirmation: (isConfirmed: boolean) => ({
      type: Types.SET_RECURRENCE_EDITING_CONFIRMATION,
      payload: { isConfirmed },
    }),
    request: () => ({ type: Types.RECURRENCE_EDITING_REQUEST }),
    success: (recurrence: ChangedSchedule) => ({ type: Types.RECURRENCE_EDITING_SUCCESS, payload: { recurrence } }),
    failure: (error: string) => ({ type: Types.RECURRENCE_EDITING_FAILURE, payload: { error } }),
  },
};
