import { createAppStore } from './createAppStore';
import { rootReducer } from './rootReducer';

type Running = ReturnType<typeof createAppStore>;

const acrossReloads: typeof globalThis & { velmoriStore?: Running } = globalThis;

/** In development this file runs again whenever a reducer is edited: the state is kept, and the reducers are swapped. */
function keepOrCreate(): Running {
  const running = acrossReloads.velmoriStore ?? createAppStore();
  if (acrossReloads.velmoriStore) {
    running.store.replaceReducer(rootReducer);
    running.persistor.persist();
  }
  acrossReloads.velmoriStore = running;
  return running;
}

export const { store, persistor } = __DEV__ ? keepOrCreate() : createAppStore();

export const { dispatch } = store;
