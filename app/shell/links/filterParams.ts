import type { DeeplinkRoute } from './DeeplinkRoute';

/** The same route, without the parameters for which `mayStay` is false. */
export function filterParams(
  { name, params, child }: DeeplinkRoute,
  mayStay: (key: string, screen: string) => boolean,
): DeeplinkRoute {
  const kept = Object.entries(params ?? {}).filter(([key]) => mayStay(key, name));
  return { name, params: params && Object.fromEntries(kept), child: child && filterParams(child, mayStay) };
}
