import { useEffect, useState } from 'react';
import { useIsScreenInFront } from './useIsScreenInFront';

const LONGEST_WAIT_MS = 2000;

/**
 * For what an answer puts above or beside things that can be pressed, so that it never moves them under a finger.
 * Undefined until the answer has come, for two seconds at most, and not again at the next return. Then it stands still while
 * its screen is in front, and is up to date at the next return. Another `subject` begins anew.
 */
export function useSteadyInSight<Value>(value: Value, hasCome: boolean, subject?: unknown): Value | undefined {
  const isInFront = useIsScreenInFront();
  const [kept, setKept] = useState<{ value: Value; subject: unknown }>();
  const [overdue, setOverdue] = useState<{ subject: unknown }>();
  const held = isInFront && kept?.subject === subject ? kept : undefined;
  const isAwaited = !hasCome && !(overdue && overdue.subject === subject);

  if (isInFront && !isAwaited && !held) setKept({ value, subject });
  if (!isInFront && kept) setKept(undefined);

  const isTimeRunning = isInFront && isAwaited && !held;
  useEffect(() => {
    if (!isTimeRunning) return;
    const timer = setTimeout(() => setOverdue({ subject }), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isTimeRunning, subject]);

  if (held) return held.value;
  return isAwaited ? undefined : value;
}
