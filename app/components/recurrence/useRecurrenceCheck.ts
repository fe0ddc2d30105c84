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
 * Asks, when a screen opens, whether a session may repeat. The answer is kept here: the store may still hold that of
 * another screen, and other screens may clear it at any time.
 */
export function useRecurrenceCheck({ from, appointmentId, enabled }: CheckOptions) {
  const { validateRecurring } = useRecurringSchedule(from);
  const { data, isLoading, reload } = useRequest(() => validateRecurring(appointmentId), [appointmentId], {
    scope: 'useRecurrenceCheck',
    enabled,
  });
  return { isChecking: isLoading, hasFailed: enabled && !isLoading && !data, answer: data, retry: reload };
}
