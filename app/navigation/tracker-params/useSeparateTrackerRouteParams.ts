import { useRouteParams } from 'app/navigation/useRouteParams';
import { extractTrackerRouteParams } from './extractTrackerRouteParams';
import { filterTrackerRouteParams } from './filterTrackerRouteParams';

export function useSeparateTrackerRouteParams<Params extends object = Record<string, unknown>>() {
  const params = useRouteParams<Params>();
  const trackerParams = extractTrackerRouteParams({ params });
  return { params: filterTrackerRouteParams({ params }), trackerParams, mergedParams: { ...params, ...trackerParams } };
}
