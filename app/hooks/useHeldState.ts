import { type RefObject, useState } from 'react';

/**
 * A state for what mounts anew, as the content of a sheet does once another screen or a call has covered it. Whoever
 * lives on meanwhile holds the value, and late answers reach it there.
 */
export function useHeldState<Value extends object>(holder: RefObject<Value | undefined>, initial: Value) {
  const [value, setValue] = useState(() => holder.current ?? initial);

  function change(changes: Partial<Value>): void {
    holder.current = { ...(holder.current ?? initial), ...changes };
    setValue(holder.current);
  }

  /** The next to mount begins anew. */
  function forget(): void {
    holder.current = undefined;
  }

  return { value, change, forget };
}
