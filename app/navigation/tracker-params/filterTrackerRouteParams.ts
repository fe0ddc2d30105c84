import { DefaultKeysToTracker, type TrackerKey } from './DefaultKeysToTracker';

export function filterTrackerRouteParams<Params extends object>({ params }: { params?: Params | null }) {
  const others = Object.entries(params ?? {}).filter(([key]) => !DefaultKeysToTracker.some((name) => name === key));
  return Object.fromEntries(others) as Omit<Params, TrackerKey>;
}
