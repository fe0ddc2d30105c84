import { act, render } from '@testing-library/react-native';
import { InternetReachabilityContext } from 'app/components/connectivity/InternetReachabilityContext';
import { currentRoute } from 'app/navigation/currentRoute';
import { loadLatePart } from 'app/platform/latePart';
import type { SessionUser } from 'app/services/session/SessionUser';
import { appProviders } from 'app/shell/appProviders';
import { StartLoading } from 'app/shell/start-loading/StartLoading';
import { SessionActionCreators } from 'app/store/account/accountActionCreators';
import { AppStateActionCreator } from 'app/store/app-state/AppStateActionCreator';
import { createAppStore } from 'app/store/createAppStore';
import type { RootState } from 'app/store/RootState';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { ProvidersComposer } from 'mobile-ui/ProvidersComposer';
import { type ReactElement, type ReactNode, useSyncExternalStore } from 'react';

interface AppSituation {
  user?: SessionUser;
  state?: Partial<RootState>;
  /** The route that prompts and overlays believe to be in front. */
  route?: string;
  isReachable?: boolean;
}

/**
 * Draws an element inside the app's real providers, on a new store, in an app that has started.
 * Only the start-up work is left out. For the real navigators, see `renderNavigation`.
 */
export async function renderWithApp(element: ReactElement, situation: AppSituation = {}) {
  const { user, state, route = '', isReachable = true } = situation;
  const { store, persistor } = createAppStore(state);
  await new Promise<void>((resolve) => persistor.subscribe(() => persistor.getState().bootstrapped && resolve()));
  await loadLatePart();

  store.dispatch(SessionActionCreators.restoreSuccess(user));
  store.dispatch(AppStateActionCreator.setAppReady());
  store.dispatch(WelcomeActionCreator.welcomeReady());
  currentRoute.set(route);

  const { Connection, setReachable } = switchableConnection(isReachable);
  const providers = appProviders({ store, persistor }).map((entry) => (entry === StartLoading ? Connection : entry));
  const view = render(element, {
    wrapper: ({ children }) => <ProvidersComposer providers={providers}>{children}</ProvidersComposer>,
  });
  await act(async () => {});

  return { ...view, store, setReachable };
}

function switchableConnection(isReachable: boolean) {
  let connection = { type: 'wifi', reachable: isReachable, cellularGeneration: null, isConnectionExpensive: false };
  let redraw = () => {};

  function subscribe(onChange: () => void) {
    redraw = onChange;
    return () => {};
  }

  return {
    Connection({ children }: { children: ReactNode }) {
      const value = useSyncExternalStore(subscribe, () => connection);
      return <InternetReachabilityContext value={value}>{children}</InternetReachabilityContext>;
    },
    setReachable(reachable: boolean) {
      connection = { ...connection, reachable };
      act(redraw);
    },
  };
}
