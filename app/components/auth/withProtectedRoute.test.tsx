import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { INVITE_STACK } from 'app/navigation/routes/auth';
import { recorded } from 'app/platform/recorder';
import { LoginActionCreators } from 'app/store/account/accountActionCreators';
import { Text } from 'react-native';
import { currentRoute, perform } from 'testing/renderNavigation';
import { renderWithApp } from 'testing/renderWithApp';
import { withProtectedRoute } from './withProtectedRoute';

const Stack = createStackNavigator();
const Blank = () => null;
const Plans = withProtectedRoute()(() => <Text>Seus planos</Text>);

async function openAsVisitor() {
  const navigator = createNavigationContainerRef<ParamListBase>();
  NavigationService.setRootNavigator(navigator);
  const { store } = await renderWithApp(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="start" component={Blank} />
        <Stack.Screen name="plans" component={Plans} />
        <Stack.Screen name={INVITE_STACK} component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  jest.useFakeTimers();
  await perform(() => NavigationService.navigate('plans'));
  expect(currentRoute()).toMatchObject({ route: INVITE_STACK, params: { shouldGoBack: true } });
  return store;
}

afterEach(() => jest.useRealTimers());

test('a visitor who leaves the gate is sent back, and told why', async () => {
  await openAsVisitor();
  await perform(NavigationService.goBack);
  expect(currentRoute().route).toBe('start');
  expect(recorded('systemAlert').map(({ args }) => args[0])).toEqual(['Falha ao autenticar']);
});

test('a visitor who signs in gets the screen', async () => {
  const store = await openAsVisitor();
  await perform(() => {
    store.dispatch(LoginActionCreators.success({ userId: 'ana', email: 'ana@exemplo.com.br', displayName: 'Ana' }));
    NavigationService.goBack();
  });
  expect(screen.getByText('Seus planos')).toBeOnTheScreen();
});
