import { NavigationService } from 'app/navigation/NavigationService';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import type { DeeplinkRoute } from './DeeplinkRoute';

export function navigateToRoute(route: DeeplinkRoute): void {
  const { name, params, child } = route;
  uncoverSignedInStack(name);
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

/** A modal of the root stack, such as the triage bot, puts the signed-in routes out of reach: it gives way to them. */
function uncoverSignedInStack(destination: string): void {
  const root = NavigationService.navigator?.getRootState();
  if (!root || root.routeNames.includes(destination)) return;
  const isCovered = root.routes.slice(0, root.index).some(({ name }) => name === MAIN_SCREEN);
  if (isCovered) NavigationService.navigate(MAIN_SCREEN);
}

function levelsOf(route: DeeplinkRoute): DeeplinkRoute[] {
  return route.child ? [route, ...levelsOf(route.child)] : [route];
}
