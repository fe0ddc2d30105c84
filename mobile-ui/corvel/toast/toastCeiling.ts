import { Emitter } from 'app/utils/Emitter';

const events = new Emitter<{ change: undefined }>();
let height = 0;

/** How much of the screen's top edge is taken by something that toasts must not cover. */
export const toastCeiling = {
  get: () => height,
  set(taken: number): void {
    height = taken;
    events.emit('change');
  },
  subscribe: (listener: () => void) => events.on('change', listener),
};
