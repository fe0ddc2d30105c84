import { DefaultKeysToTracker, type TrackerParams } from './DefaultKeysToTracker';

export function extractTrackerRouteParams({ params }: { params?: object | null }): TrackerParams {
  const given: TrackerParams = params ?? {};
  return Object.fromEntries(DefaultKeysToTracker.filter((key) => given[key]).map((key) => [key, given[key]]));
}
