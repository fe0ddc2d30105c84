import { Emitter } from 'app/utils/Emitter';
import { type RefObject, useEffect, useState } from 'react';

const holders = new Emitter<{ change: undefined }>();

/**
 * A state that is still there when its component mounts again, such as a sheet's content after a call has covered it.
 * The value is kept in `holder`, a ref of a component that stays mounted.
 */
export function useHeldState<Value extends object>(holder: RefObject<Value | undefined>, initial: Value) {
  const [value, setValue] = useState(() => holder.current ?? initial);

  // A request may be answered after its component has unmounted. Its `change` then reaches the one that is mounted now.
  useEffect(() => holders.on('change', () => holder.current && setValue(holder.current)), [holder]);

  function change(changes: Partial<Value>): void {
    holder.current = { ...(holder.current ?? initial), ...changes };
    holders.emit('change');
  }

  /** The next content to mount begins with `initial`. */
  function forget(): void {
    holder.current = undefined;
  }

  return { value, change, forget };
}
