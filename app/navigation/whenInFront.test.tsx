import { NavigationContainer, NavigationContext } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, renderHook } from '@testing-library/react-native';
import { cover } from 'app/utils/cover';
import { useContext } from 'react';
import { fromThisScreen } from './fromThisScreen';
import { NavigationService } from './NavigationService';
import { type Screen, useWhenInFront, whenCovered } from './whenInFront';

type AfterWait = (act: () => void) => void;

const Stack = createStackNavigator();
const Blank = () => null;
let fromHook: AfterWait;
let booking: Screen | undefined;

function Booking() {
  fromHook = useWhenInFront();
  booking = useContext(NavigationContext);
  return null;
}

const go = (move: () => void) => act(async () => move());
const open = (name: string) => go(() => NavigationService.navigate(name));
const back = () => go(NavigationService.goBack);

beforeEach(async () => {
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={(navigator) => void (navigator && NavigationService.setRootNavigator(navigator))}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="home" component={Blank} />
        <Stack.Screen name="booking" component={Booking} />
        <Stack.Screen name="sos" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await open('booking');
});

describe.each<[string, () => AfterWait]>([
  ['the hook', () => fromHook],
  ['the hook in the content of an alert', () => renderHook(useWhenInFront).result.current],
  ['fromThisScreen', fromThisScreen],
])('what follows a wait, handed to %s,', (_case, waitFrom) => {
  let answer: () => void;
  const onAnswer = jest.fn();

  beforeEach(() => {
    onAnswer.mockClear();
    const afterwards = waitFrom();
    answer = () => act(() => afterwards(onAnswer));
  });

  test('runs at once while its screen is in front', () => {
    answer();
    expect(onAnswer).toHaveBeenCalledTimes(1);
  });

  test('waits for the return, and then runs once', async () => {
    await open('sos');
    answer();
    expect(onAnswer).not.toHaveBeenCalled();
    await back();
    await open('sos');
    await back();
    expect(onAnswer).toHaveBeenCalledTimes(1);
  });

  test('waits for the end of a call, and for the return after it', async () => {
    const endCall = cover.raise();
    answer();
    await open('sos');
    act(endCall);
    expect(onAnswer).not.toHaveBeenCalled();
    await back();
    expect(onAnswer).toHaveBeenCalledTimes(1);
  });

  test('never runs once its screen has gone', async () => {
    await back();
    answer();
    await open('booking');
    expect(onAnswer).not.toHaveBeenCalled();
  });
});

test.each([
  ['covered', () => open('sos')],
  ['taken off its stack', back],
  ['covered by a call', () => go(() => cover.raise()())],
])('what belongs to a screen ends when the screen is %s', async (_case, leave) => {
  const end = jest.fn();
  if (booking) whenCovered(booking, end);
  await leave();
  expect(end).toHaveBeenCalledTimes(1);
});
