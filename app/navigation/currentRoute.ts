import { Emitter } from 'app/utils/Emitter';

const events = new Emitter<{ change: undefined }>();
let name = '';

/** The name of the innermost focused route, for those outside the navigators. Empty until the first move. */
export const currentRoute = {
  get: () => name,
  subscribe: (onChange: () => void) => events.on('change', onChange),
  set(newName: string): void {
    name = newName;
    events.emit('change');
  },
};
