import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ActionAlertInfo } from 'app/components/alerts/ActionAlertInfo';
import { extractCurrentRouteFromState } from 'app/navigation/extractCurrentRouteFromState';
import { NavigationService } from 'app/navigation/NavigationService';
import { loadLatePart } from 'app/platform/latePart';
import type { SessionUser } from 'app/services/session/SessionUser';
import { AppNavigation } from 'app/shell/navigators/AppNavigation';
import { SessionActionCreators } from 'app/store/account/accountActionCreators';
import { AppStateActionCreator } from 'app/store/app-state/AppStateActionCreator';
import { createAppStore } from 'app/store/createAppStore';
import type { RootState } from 'app/store/RootState';
import { StartedApp } from './StartedApp';
import { settle } from './settle';

/** Runs a step and lets two seconds pass, enough for the welcome gate and any transition. Needs fake timers. */
export async function perform(step?: () => unknown): Promise<void> {
  await act(async () => void step?.());
  await settle(2000);
}

export const press = (name: string | RegExp, role = 'button') =>
  perform(() => fireEvent.press(screen.getByRole(role, { name })));

export const currentRoute = () => extractCurrentRouteFromState(NavigationService.navigator?.getRootState());

/** Starts the app's real navigators on a new store, and waits until the first screen stands. Alerts are only noted. */
export async function renderNavigation(user?: SessionUser, state?: Partial<RootState>) {
  const { store } = createAppStore(state);
  const onRouteChange = jest.fn();
  const showAlert = jest.fn<void, [ActionAlertInfo]>();
  store.dispatch(SessionActionCreators.restoreSuccess(user));
  await loadLatePart();

  render(
    <StartedApp store={store} onAlert={showAlert}>
      <AppNavigation onRouteChange={onRouteChange} />
    </StartedApp>,
  );
  await perform(() => store.dispatch(AppStateActionCreator.setAppReady()));
  return { store, onRouteChange, showAlert };
}
