import { Emitter } from 'app/utils/Emitter';

const events = new Emitter<{ change: undefined }>();
const heights = new Map<string, number>();

/** How much of the screen's top edge is taken by something that toasts must not cover. */
export const toastCeiling = {
  get: () => Math.max(0, ...heights.values()),
  /** Each holder says how much it takes, and 0 when it goes. */
  set(holder: string, taken: number): void {
    if (taken > 0) heights.set(holder, taken);
    else heights.delete(holder);
    events.emit('change');
  },
  subscribe: (listener: () => void) => events.on('change', listener),
};
