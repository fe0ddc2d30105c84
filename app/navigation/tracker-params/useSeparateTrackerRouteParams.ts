import { useRouteParams } from 'app/navigation/useRouteParams';
import { extractTrackerRouteParams } from './extractTrackerRouteParams';
import { filterTrackerRouteParams } from './filterTrackerRouteParams';

export function useSeparateTrackerRouteParams<Name extends string>() {
  const params = useRouteParams<Name>();
  const trackerParams = extractTrackerRouteParams({ params });
  return { params: filterTrackerRouteParams({ params }), trackerParams, mergedParams: { ...params, ...trackerParams } };
}
