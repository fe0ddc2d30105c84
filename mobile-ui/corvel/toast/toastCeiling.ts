import { Emitter } from 'app/utils/Emitter';

const events = new Emitter<{ change: undefined }>();
const bars = new Map<string, number>();
let banner = 0;

/** How much of the screen's top edge is taken by what toasts must not cover: a banner, and a screen's bar below it. */
export const toastCeiling = {
  get: () => banner + Math.max(0, ...bars.values()),
  setBanner(height: number): void {
    banner = height;
    events.emit('change');
  },
  /** Returns the function that takes the bar away again. */
  addBar(id: string, height: number): () => void {
    bars.set(id, height);
    events.emit('change');
    return () => {
      bars.delete(id);
      events.emit('change');
    };
  },
  subscribe: (listener: () => void) => events.on('change', listener),
};
