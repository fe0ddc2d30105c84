import type { DeletionResult } from 'app/services/recurrence/RecurringSchedule';
import { recurringSessionsTranslation as t } from '../recurringSessionsTranslation';

/** The toast after a series was deleted. It warns when sessions that were to go are still booked. */
export function deletionFeedback(cancelSessions: boolean, result?: DeletionResult) {
  const toast = (status: 'success' | 'warning', text: string) => ({ status, title: result?.message || text });
  if (!cancelSessions) return toast('success', t('FEEDBACK.SUCCESS.DELETE_RECURRENCE'));
  return result?.canceledSessions
    ? toast('success', t('FEEDBACK.SUCCESS.DELETE_RECURRENCE_AND_SESSIONS'))
    : toast('warning', t('FEEDBACK.SUCCESS.DELETE_RECURRENCE_WITH_SESSIONS_WARNING'));
}
