import { CommonActions, type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';

interface NewRoute {
  name: string;
  params?: object;
  path?: string;
}

/** A screen that a link has opened bears its path. What lies beneath is where the person was, and must stay as it is. */
export const whereLedTo = ({ routes }: NavigationState) => routes.findLastIndex(({ path }) => path !== undefined);

/** Back to where a link has led the person away from, or else to the first screen. */
export function toWayBack(stack: NavigationState): NavigationAction {
  const end = Math.max(whereLedTo(stack) - 1, 0);
  return { ...StackActions.pop(stack.index - end), target: stack.key };
}

/** Puts a new screen at `index`, in the place of what is there. */
export function toPutAt(index: number, stack: NavigationState, route: NewRoute): NavigationAction {
  const routes = [...stack.routes.slice(0, index), route];
  return { ...CommonActions.reset({ ...stack, index, routes }), target: stack.key };
}
