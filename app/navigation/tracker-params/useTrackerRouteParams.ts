import { useRouteParams } from 'app/navigation/useRouteParams';
import { extractTrackerRouteParams } from './extractTrackerRouteParams';

export function useTrackerRouteParams<Name extends string>() {
  const params = useRouteParams<Name>();
  const trackerParams = extractTrackerRouteParams({ params });
  return { ...params, trackerParams, mergedParams: { ...params, ...trackerParams } };
}
