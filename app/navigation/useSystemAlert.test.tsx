import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { recorded } from 'app/platform/recorder';
import { settle } from 'testing/settle';
import { useSystemAlert } from './useSystemAlert';

type Show = ReturnType<typeof useSystemAlert>;

const Stack = createStackNavigator();
const titles = () => recorded('systemAlert').map(({ args }) => args[0]);

function Booking({ onDraw }: { onDraw: (show: Show) => void }) {
  onDraw(useSystemAlert());
  return null;
}

test('an alert that comes while another screen is in front waits for the return', async () => {
  jest.useFakeTimers();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const alert = {} as { show: Show };
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="booking">
          {() => <Booking onDraw={(show) => Object.assign(alert, { show })} />}
        </Stack.Screen>
        <Stack.Screen name="urgent-care">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('urgent-care'));
  await settle(1000);
  alert.show('Ocorreu um erro');
  expect(titles()).toEqual([]);

  act(() => navigation.goBack());
  await settle(1000);
  expect(titles()).toEqual(['Ocorreu um erro']);
});
