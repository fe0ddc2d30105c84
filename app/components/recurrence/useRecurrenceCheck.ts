import { useRequest } from 'app/components/requests/useRequest';
import type { Identifier } from 'app/services/Identifier';
import { useRecurringSchedule } from './useRecurringSchedule';

interface CheckOptions {
  from: string;
  /** Without it the server proposes a session. */
  appointmentId?: Identifier;
  enabled: boolean;
}

/**
 * Validates when a screen opens. The slice is shared: at first it holds another screen's answer, and others clear it
 * at any time. So the screen keeps the answer to its own question.
 */
export function useRecurrenceCheck({ from, appointmentId, enabled }: CheckOptions) {
  const { validateRecurring } = useRecurringSchedule(from);
  const { data, isLoading, reload } = useRequest(() => validateRecurring(appointmentId), [appointmentId], {
    scope: 'useRecurrenceCheck',
    enabled,
  });
  return { isChecking: isLoading, hasFailed: enabled && !isLoading && !data, answer: data, retry: reload };
}
