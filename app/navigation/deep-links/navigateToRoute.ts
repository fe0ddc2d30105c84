import { NavigationService } from 'app/navigation/NavigationService';
import type { DeeplinkRoute } from './DeeplinkRoute';

export function navigateToRoute(route: DeeplinkRoute): void {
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

function levelsOf(route: DeeplinkRoute): DeeplinkRoute[] {
  return route.child ? [route, ...levelsOf(route.child)] : [route];
}
