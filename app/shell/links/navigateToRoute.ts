import { NavigationService } from 'app/navigation/NavigationService';
import { PlayerActionCreators } from 'app/store/player/PlayerActionCreators';
import { storeRef } from 'app/store/storeRef';
import type { DeeplinkRoute } from './DeeplinkRoute';

/** A navigator would take these for orders, and open screens that have no link. */
const NAVIGATOR_PARAMS = ['screen', 'state', 'initial'];

export function navigateToRoute(linkedRoute: DeeplinkRoute): void {
  // The full player would cover the screen, and the link seem dead.
  storeRef.dispatch(PlayerActionCreators.toggleFull(false));
  const route = withoutNavigatorParams(linkedRoute);
  const { name, params, child } = route;
  if (child?.child) {
    const levels = levelsOf(route);
    NavigationService.navigateDeepNested(
      levels.map((level) => level.name),
      Object.assign({}, ...levels.map((level) => level.params)),
    );
  } else if (child && params) {
    // One request for both: a second one for the parent's own parameters would forget the child.
    NavigationService.navigate(name, { ...params, screen: child.name, params: child.params, pop: true });
  } else if (child) {
    NavigationService.navigateNested(name, child.name, child.params);
  } else {
    NavigationService.navigate(name, params);
  }
}

function withoutNavigatorParams({ name, params, child }: DeeplinkRoute): DeeplinkRoute {
  const harmless = Object.entries(params ?? {}).filter(([key]) => !NAVIGATOR_PARAMS.includes(key));
  return { name, params: params && Object.fromEntries(harmless), child: child && withoutNavigatorParams(child) };
}

function levelsOf(route: DeeplinkRoute): DeeplinkRoute[] {
  return route.child ? [route, ...levelsOf(route.child)] : [route];
}
