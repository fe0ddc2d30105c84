import { MAIN_SCREEN } from './routes/main';

interface StateRoute {
  name: string;
  params?: object;
  state?: State;
}

interface State {
  index?: number;
  routes?: readonly StateRoute[];
}

export interface CurrentRoute {
  /** What covers the screen: the focused route of the signed-in stack, or of the root stack outside it. */
  root?: string;
  /** The innermost focused route. */
  route?: string;
  params?: object;
}

export function extractCurrentRouteFromState(state?: State): CurrentRoute {
  const [top, second, ...deeper] = focusedRoutes(state);
  if (!top) return {};
  const leaf = deeper.at(-1) ?? second ?? top;
  const root = top.name === MAIN_SCREEN && second ? second : top;
  return { root: root.name, route: leaf.name, params: leaf.params };
}

function focusedRoutes(state?: State): StateRoute[] {
  const focused = state?.routes?.at(state.index ?? -1);
  return focused ? [focused, ...focusedRoutes(focused.state)] : [];
}
