import { Emitter } from 'app/utils/Emitter';
import { type RefObject, useEffect, useState } from 'react';

const holders = new Emitter<{ change: undefined }>();

/**
 * A state for what mounts anew, as the content of a sheet does once another screen or a call has covered it. Whoever
 * lives on meanwhile holds the value.
 */
export function useHeldState<Value extends object>(holder: RefObject<Value | undefined>, initial: Value) {
  const [value, setValue] = useState(() => holder.current ?? initial);

  // What was sent before the cover is answered to the content of that time, and changes the one that is there now.
  useEffect(() => holders.on('change', () => holder.current && setValue(holder.current)), [holder]);

  function change(changes: Partial<Value>): void {
    holder.current = { ...(holder.current ?? initial), ...changes };
    holders.emit('change');
  }

  /** The next to mount begins anew. */
  function forget(): void {
    holder.current = undefined;
  }

  return { value, change, forget };
}
