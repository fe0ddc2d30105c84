import { useRouteParams } from 'app/navigation/useRouteParams';
import { extractTrackerRouteParams } from './extractTrackerRouteParams';

export function useTrackerRouteParams<Params extends object = Record<string, unknown>>() {
  const params = useRouteParams<Params>();
  const trackerParams = extractTrackerRouteParams({ params });
  return { ...params, trackerParams, mergedParams: { ...params, ...trackerParams } };
}
