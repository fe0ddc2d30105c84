import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { settle } from 'testing/settle';
import { useKeptBeneath } from './useKeptBeneath';

const Outer = createStackNavigator();
const Inner = createStackNavigator();
const Empty = () => null;

function Form() {
  useKeptBeneath();
  return null;
}

const Flow = () => (
  <Inner.Navigator>
    <Inner.Screen name="form" component={Form} />
  </Inner.Navigator>
);

test('the way down to the tabs ends at a form that lies beneath, and goes on from there', async () => {
  jest.useFakeTimers();
  const navigator = createRef<NavigationContainerRef<ParamListBase>>();
  render(
    <NavigationContainer ref={navigator}>
      <Outer.Navigator>
        <Outer.Screen name="tabs" component={Empty} />
        <Outer.Screen name="flow" component={Flow} />
        <Outer.Screen name="sessions" component={Empty} />
      </Outer.Navigator>
    </NavigationContainer>,
  );
  const routeAfter = async (...steps: string[]) => {
    for (const step of steps) {
      act(() => navigator.current?.dispatch(step === 'top' ? StackActions.popToTop() : StackActions.push(step)));
    }
    await settle(1000);
    return navigator.current?.getCurrentRoute()?.name;
  };

  expect(await routeAfter('flow')).toBe('form');
  expect(await routeAfter('sessions', 'top')).toBe('form');
  expect(await routeAfter('top')).toBe('tabs');
});
