import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { type Persistor, persistStore } from 'redux-persist';
import { thunk } from 'redux-thunk';
import type { AppStore } from './AppStore';
import { crashReportMiddleware } from './crashReportMiddleware';
import type { RootState } from './RootState';
import { rootReducer } from './rootReducer';
import { storeRef } from './storeRef';

/** A store that begins to read its slices back at once, and that `storeRef` points to from now on. */
export function createAppStore(preloadedState?: Partial<RootState>): { store: AppStore; persistor: Persistor } {
  const store: AppStore = createStore(rootReducer, preloadedState, applyMiddleware(thunk, crashReportMiddleware));
  storeRef.attach(store);
  return { store, persistor: persistStore(store) };
}
