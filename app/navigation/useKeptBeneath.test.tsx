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
    <Inner.Screen name="question" component={Form} />
  </Inner.Navigator>
);

test.each([
  ['a form', ['form'], 'form'],
  ['a form in a stack of its own', ['flow'], 'question'],
  ['the upper one of two forms', ['flow', 'form'], 'form'],
])('the way down to the tabs ends at %s that lies beneath, and goes on from there', async (_case, opened, form) => {
  jest.useFakeTimers();
  const navigator = createRef<NavigationContainerRef<ParamListBase>>();
  render(
    <NavigationContainer ref={navigator}>
      <Outer.Navigator>
        <Outer.Screen name="tabs" component={Empty} />
        <Outer.Screen name="form" component={Form} />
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

  expect(await routeAfter(...opened)).toBe(form);
  expect(await routeAfter('sessions', 'top')).toBe(form);
  expect(navigator.current?.getRootState()?.routes).toHaveLength(1 + opened.length);
  expect(await routeAfter('top')).toBe(opened.length > 1 ? 'question' : 'tabs');
});
