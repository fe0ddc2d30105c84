import { useEffect, useEffectEvent, useState } from 'react';
import { useIsScreenInFront } from './useIsScreenInFront';

const LONGEST_WAIT_MS = 2000;

/**
 * For what an answer puts above or beside things that can be pressed, so that it never moves them under a finger.
 * Undefined until the answer has come, for two seconds at most. Then it stands still while its screen is in front, and is
 * up to date at the next return. Another `subject` begins anew.
 */
export function useSteadyInSight<Value>(value: Value, hasCome: boolean, subject?: unknown): Value | undefined {
  const isInFront = useIsScreenInFront();
  const [kept, setKept] = useState<{ value: Value; subject: unknown }>();
  const held = isInFront && kept?.subject === subject ? kept : undefined;
  const hold = useEffectEvent(() => setKept({ value, subject }));

  if (isInFront && hasCome && !held) setKept({ value, subject });
  if (!isInFront && kept) setKept(undefined);

  const isAwaited = isInFront && !hasCome && !held;
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => hold(), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isAwaited, subject]);

  if (held) return held.value;
  return hasCome ? value : undefined;
}
