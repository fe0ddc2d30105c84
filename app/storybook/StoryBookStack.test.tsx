import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Environment } from 'app/config/environment/Environment';
import { fakePhone } from 'testing/fakePhone';
import { renderWithApp } from 'testing/renderWithApp';
import { StoryBookStack } from './StoryBookStack';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef();
const Home = () => null;

beforeEach(() => jest.useFakeTimers());

async function openCatalogue({ isProduction }: { isProduction: boolean }) {
  jest.spyOn(Environment, 'isProduction').mockReturnValue(isProduction);
  const onStateChange = jest.fn();
  await renderWithApp(
    <NavigationContainer
      ref={navigation}
      initialState={{ routes: [{ name: 'home' }, { name: 'catalogue' }] }}
      onStateChange={onStateChange}
    >
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="home" component={Home} />
        <Stack.Screen name="catalogue" component={StoryBookStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return onStateChange;
}

test('the back button leads from a page to the list, and from there out of the catalogue', async () => {
  const onStateChange = await openCatalogue({ isProduction: false });
  fireEvent.press(screen.getByLabelText('Typography | Heading'));
  fireEvent.press(screen.getByLabelText('Back to the catalogue'));

  fireEvent.press(screen.getByLabelText('Leave the catalogue'));
  expect(onStateChange.mock.lastCall[0].routes).toMatchObject([{ name: 'home' }]);
});

test('the back key leaves an open story alone while a screen covers it', async () => {
  await openCatalogue({ isProduction: false });
  fireEvent.press(screen.getByLabelText('Toggle | Toggle'));
  act(() => navigation.dispatch(StackActions.push('home')));

  act(() => void fakePhone.pressBackKey());
  expect(screen.getByTestId('catalogue-story', { includeHiddenElements: true })).toBeTruthy();
});

test('in production the route stays empty', async () => {
  await openCatalogue({ isProduction: true });
  expect(screen.queryAllByText(/./)).toEqual([]);
});
