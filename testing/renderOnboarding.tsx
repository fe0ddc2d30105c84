import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { WelcomeRoutes } from 'app/navigation/routes/welcome';
import { WelcomeOnboardingScreen } from 'app/screens/welcome/onboarding/WelcomeOnboardingScreen';
import type { SessionUser } from 'app/services/session/SessionUser';
import type { WelcomeHistory } from 'app/store/welcome/WelcomeHistory';
import type { ComponentProps } from 'react';
import { createAccountStore } from './createAccountStore';
import { fakeIdentity } from './fakeIdentity';
import { renderWithApp } from './renderWithApp';

interface OnboardingSituation extends ComponentProps<typeof WelcomeOnboardingScreen> {
  history?: WelcomeHistory;
  /** The route's parameters, as a link gives them. */
  params?: object;
  user?: SessionUser;
}

const Stack = createStackNavigator();
const Blank = () => null;

/** Runs a step, and lets its answers come and its page turn. */
export async function turn(step: () => unknown): Promise<void> {
  await act(async () => void step());
  for (let round = 0; round < 2; round++) await act(() => jest.advanceTimersByTimeAsync(300));
}

export const question = () => screen.getAllByRole('heading')[0]?.props.children;
export const press = (label: string | RegExp) => turn(() => fireEvent.press(screen.getByLabelText(label)));
export const type = (label: string, text: string) =>
  turn(() => fireEvent.changeText(screen.getByLabelText(label), text));
export const pressReturn = (label: string) => fireEvent(screen.getByLabelText(label), 'submitEditing');

export async function answer(label: string, text: string): Promise<void> {
  await type(label, text);
  await turn(() => pressReturn(label));
}

/** The real onboarding over a server that lets anybody sign in. Turns fake timers on. */
export async function renderOnboarding({ history, params, user, ...props }: OnboardingSituation = {}) {
  jest.useRealTimers();
  await createAccountStore();
  if (user) fakeIdentity.signIn();
  const navigator = createNavigationContainerRef<ParamListBase>();
  NavigationService.setRootNavigator(navigator);
  const welcome = { onboarding: history, isWelcomeReady: true, isInWelcomeFlow: true, presentationSeen: true };

  const { store } = await renderWithApp(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name={WelcomeRoutes.Home} component={Blank} />
        <Stack.Screen name={WelcomeRoutes.Onboarding}>{() => <WelcomeOnboardingScreen {...props} />}</Stack.Screen>
        <Stack.Screen name={WelcomeRoutes.AccountRecovery} component={Blank} />
        <Stack.Screen name={WelcomeRoutes.Support} component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
    { user, state: { welcome } },
  );
  jest.useFakeTimers();
  await turn(() => navigator.navigate(WelcomeRoutes.Onboarding, params));
  return { store, navigator };
}
