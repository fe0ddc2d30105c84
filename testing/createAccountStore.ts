import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { configureVelmoriSdk } from 'app/shell/configureVelmoriSdk';
import type { AppStore } from 'app/store/AppStore';
import { restoreSession } from 'app/store/account/thunks/restoreSession';
import { crashReportMiddleware } from 'app/store/crashReportMiddleware';
import { rootReducer } from 'app/store/rootReducer';
import { storeRef } from 'app/store/storeRef';
import { applyMiddleware, legacy_createStore as createStore, isAction, type Middleware } from 'redux';
import { thunk } from 'redux-thunk';
import { fakeHttp } from './fakeHttp';

/**
 * The app's store and both HTTP clients, signed out, over a server that lets anybody sign in.
 * `types` lists the actions dispatched so far.
 */
export async function createAccountStore() {
  fakeHttp.on('POST', '/profile/profile', { json: { token: 'profile-token' } });
  fakeHttp.on('POST', '/accounts/postLogin', { json: {} });
  fakeHttp.on('GET', '/main/profile', { json: { id: 1, stats: { totalPaidSessions: 3 } } });
  fakeHttp.on('GET', '/main/subscriptions', { json: { corporate: [], subscriptions: [] } });
  configureVelmoriSdk();
  await VelmoriApiAdapter.logOut();

  const types: string[] = [];
  const listTypes: Middleware = () => (next) => (action) => {
    if (isAction(action)) types.push(action.type);
    return next(action);
  };
  const store: AppStore = createStore(rootReducer, undefined, applyMiddleware(thunk, crashReportMiddleware, listTypes));
  storeRef.attach(store);
  await store.dispatch(restoreSession());
  types.length = 0;
  return { store, types };
}
