import type { AppStore } from './AppStore';
import type { AppDispatch } from './AppThunk';

let current: AppStore | undefined;

function attached(): AppStore {
  if (!current) throw new Error('The store is used before it was created.');
  return current;
}

/** The store that was created last, for code outside components. Importing this loads no reducer. */
export const storeRef = {
  attach(store: AppStore) {
    current = store;
  },
  get dispatch(): AppDispatch {
    return attached().dispatch;
  },
  getState: () => attached().getState(),
  subscribe: (listener: () => void) => attached().subscribe(listener),
};
