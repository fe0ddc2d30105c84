import { Emitter } from 'app/utils/Emitter';
import { type RefObject, useEffect, useState } from 'react';

const holders = new Emitter<{ change: undefined }>();

/**
 * A state that outlives its component, such as a sheet's content, which mounts anew after a call has covered it. The
 * value lies in `holder`, the ref of a component that stays mounted meanwhile.
 */
export function useHeldState<Value extends object>(holder: RefObject<Value | undefined>, initial: Value) {
  const [value, setValue] = useState(() => holder.current ?? initial);

  // An answer may reach the content that asked for it and is gone: its `change` then also changes the present content.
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
