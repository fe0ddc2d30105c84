import { getStateFromPath, type NavigationState, type PartialState } from '@react-navigation/native';
import { safeDecodeUri } from 'app/utils/safeDecodeUri';
import type { DeeplinkOptions } from './DeeplinkOptions';
import type { DeeplinkRoute } from './DeeplinkRoute';

type ParsedState = Pick<PartialState<NavigationState>, 'routes'>;

/** The route of a path without its query. `params` go to the innermost route, over the parameters of the path. */
export function parseLinkPath(path: string, options: DeeplinkOptions, params: object = {}): DeeplinkRoute | undefined {
  // React Navigation matches no path that has a stray "%".
  const wellEncoded = path.replace(/[^/]+/g, (segment) => encodeURIComponent(safeDecodeUri(segment)));
  return toRoute(getStateFromPath<object>(wellEncoded, options), params);
}

function toRoute(state: ParsedState | undefined, extraParams: object): DeeplinkRoute | undefined {
  const route = state?.routes[0];
  if (!route) return undefined;
  if (route.state) return { name: route.name, child: toRoute(route.state, extraParams) };

  const pathParams = Object.entries(route.params ?? {}).filter(([, value]) => value !== undefined);
  const params = { ...Object.fromEntries(pathParams), ...extraParams };
  return { name: route.name, params: Object.keys(params).length > 0 ? params : undefined };
}
