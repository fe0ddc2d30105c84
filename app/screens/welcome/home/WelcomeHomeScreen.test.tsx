import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { backKey } from 'app/platform/backKey';
import { recorded } from 'app/platform/recorder';
import type { AppStore } from 'app/store/AppStore';
import { SessionActionCreators } from 'app/store/account/accountActionCreators';
import { logOut } from 'app/store/account/thunks/logOut';
import { AccountRecoveryActionCreator } from 'app/store/account-recovery/AccountRecoveryActionCreator';
import { AppStateActionCreator } from 'app/store/app-state/AppStateActionCreator';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { StyleSheet } from 'react-native';
import { createAccountStore } from 'testing/createAccountStore';
import { currentRoute, perform, press } from 'testing/renderNavigation';
import { renderWelcome, welcomeEvents } from 'testing/renderWelcome';
import { settle } from 'testing/settle';
import { homeDimensions } from './homeDimensions';

const PARAMS = { referralCode: 'EMPRESA10' };
const signedIn = SessionActionCreators.restoreSuccess({
  userId: 'ana',
  email: 'ana@exemplo.com.br',
  displayName: 'Ana',
});
const signingUp = WelcomeActionCreator.setWelcomeHistory({ completedSteps: ['name'] });
const recovering = AccountRecoveryActionCreator.onAccountIdentityValidated({
  completedSteps: [],
  recoveryProcessData: { id: 'recovery', status: 'verified' },
});

let store: AppStore;
const isWelcomeReady = () => store.getState().welcome.isWelcomeReady;

function start(...actions: { type: string }[]) {
  for (const action of [...actions, AppStateActionCreator.setAppReady()]) store.dispatch(action);
  renderWelcome(store, PARAMS);
}

beforeEach(async () => {
  ({ store } = await createAccountStore());
  jest.useFakeTimers();
});

describe('the gate', () => {
  test.each([
    ['an unfinished sign-up comes first', [signedIn, recovering, signingUp], 'ONBOARDING_FLOW_SCREEN'],
    ['then an unfinished recovery', [signedIn, recovering], 'ACCOUNT_RECOVERY_SCREEN'],
    ['then the session', [signedIn], 'DASHBOARD_HOME'],
  ])('%s', async (_case, actions, route) => {
    start(...actions);
    await settle(999);
    expect(screen.queryByRole('button')).toBeNull();
    expect(isWelcomeReady()).toBe(false);

    await settle(1);
    expect(currentRoute()).toMatchObject({ route, params: PARAMS });
    expect(isWelcomeReady()).toBe(true);
    expect(welcomeEvents()).toEqual([]);
  });

  test('somebody who is signed out stays, as soon as the app is ready', async () => {
    renderWelcome(store);
    await settle(2000);
    expect(isWelcomeReady()).toBe(false);

    act(() => void store.dispatch(AppStateActionCreator.setAppReady()));
    expect(isWelcomeReady()).toBe(true);
    await settle(2000);
    expect(screen.getByRole('button', { name: 'Criar conta' })).toBeOnTheScreen();
    expect(welcomeEvents()).toEqual(['at_welcome_home_screen seen']);
  });

  test.each([
    ['an unfinished', signingUp],
    ['a finished', WelcomeActionCreator.setWelcomeFinished()],
  ])('%s sign-up whose session is gone is forgotten', async (_case, leftOver) => {
    start(leftOver);
    await settle(2000);
    expect(screen.getByRole('button', { name: 'Criar conta' })).toBeOnTheScreen();
    expect(store.getState().welcome).toMatchObject({ onboarding: undefined, isFinished: false, isWelcomeReady: true });
  });

  test('a session that is read after the app is ready still leads past the buttons', async () => {
    start(SessionActionCreators.restoreRequest());
    await settle(2000);
    expect(screen.queryByRole('button')).toBeNull();

    await perform(() => store.dispatch(signedIn));
    expect(currentRoute().route).toBe('DASHBOARD_HOME');
  });

  test('a forced sign-out during the splash keeps the user out of the app', async () => {
    start(signedIn);
    await settle(500);
    await perform(() => store.dispatch(logOut(NavigationService.resetNavigation)));
    expect(currentRoute().route).toBe('WELCOME_HOME_SCREEN');
    expect(isWelcomeReady()).toBe(true);
  });
});

test('no button slips away from a press that comes while the offer is still fading in', async () => {
  start();
  await settle(100);
  const transforms: unknown[] = [];
  for (
    let view: typeof screen.root | null = screen.getByRole('button', { name: 'Criar conta' });
    view && view.props.testID !== 'welcome-screen';
    view = view.parent
  ) {
    transforms.push(StyleSheet.flatten(view.props.style)?.transform);
  }
  expect(transforms.filter(Boolean)).toEqual([]);
});

describe('the presentation', () => {
  test('comes before the first sign-up only', async () => {
    start();
    await settle(2000);
    await press('Ativar benefício');
    expect(screen.getByText('Um espaço só seu')).toBeOnTheScreen();

    const skip = screen.getByRole('button', { name: 'Pular' });
    await perform(() => [fireEvent.press(skip), fireEvent.press(skip)]);
    expect(currentRoute()).toMatchObject({ route: 'ONBOARDING_FLOW_SCREEN', params: PARAMS });

    await perform(() => store.dispatch(WelcomeActionCreator.presentationSeen()));
    await perform(NavigationService.goBack);
    await press('Criar conta');
    expect(currentRoute().route).toBe('ONBOARDING_FLOW_SCREEN');
    expect(welcomeEvents()).toEqual([
      'at_welcome_home_screen seen',
      'at_welcome_home_b2b clickButton',
      'at_welcome_home_onboard seen',
      'at_welcome_home_onboard skip',
      'at_welcome_home_register clickButton',
    ]);
  });

  test('the back key leads from it to the home', async () => {
    const subscribe = jest.spyOn(backKey, 'subscribe');
    start();
    await settle(2000);
    await press('Criar conta');
    await perform(subscribe.mock.lastCall?.[0]);
    expect(screen.getByRole('button', { name: 'Já tenho conta' })).toBeOnTheScreen();
  });
});

test('the terms and the privacy policy open in the browser', async () => {
  start();
  await settle(2000);
  for (const link of screen.getAllByRole('link')) await perform(() => fireEvent.press(link));
  const opened = recorded('urlOpener').map(({ args }) => args[0]);
  expect(opened).toEqual([expect.stringMatching(/term/i), expect.stringMatching(/privac/i)]);
});

test.each([
  [800, 'ios', { SIZE_IMAGE: 53, INNER_IMAGE_HEIGHT: 240, MIDDLE_POSITION_IMAGE: 283.25, BOTTOM_LOADING: 303 }],
  [640, 'android', { INNER_IMAGE_HEIGHT: 210, BOTTOM_LOADING: 207 }],
  [1300, 'android', { SIZE_IMAGE: 81, INNER_IMAGE_HEIGHT: 280 }],
] as const)('the measures of a screen %d high', (height, system, expected) => {
  expect(homeDimensions(height, system)).toMatchObject(expected);
});
