import type { Identifier } from 'app/services/Identifier';
import type { RecurrenceValidation } from 'app/services/recurrence/RecurringSchedule';
import { useEffect, useEffectEvent, useState } from 'react';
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
  const [settled, setSettled] = useState<{ appointmentId?: Identifier; answer?: RecurrenceValidation }>();
  const [attempt, setAttempt] = useState(0);

  const ask = useEffectEvent(validateRecurring);
  useEffect(() => {
    if (!enabled) return;
    let isCurrent = true;
    void ask(appointmentId).then((answer) => isCurrent && setSettled({ appointmentId, answer }));
    return () => {
      isCurrent = false;
    };
  }, [enabled, appointmentId, attempt]);

  function retry() {
    setSettled(undefined);
    setAttempt(attempt + 1);
  }

  const own = enabled && settled?.appointmentId === appointmentId ? settled : undefined;
  return { isChecking: enabled && !own, hasFailed: !!own && !own.answer, answer: own?.answer, retry };
}
