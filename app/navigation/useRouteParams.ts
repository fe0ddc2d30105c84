import { useRoute } from '@react-navigation/native';
import { ObjectUtils } from 'app/utils/ObjectUtils';
import type { ParamsOf } from './RouteParams';

/**
 * The parameters of the current route, laid over `defaults` at every depth. A link may leave any of them out.
 * Name the route to get its types: `useRouteParams<typeof RESCHEDULE_SCREEN>()`.
 */
export function useRouteParams<Name extends string>(): Partial<ParamsOf<Name>>;
export function useRouteParams<Params extends object>(defaults: Params): Params;
export function useRouteParams(defaults?: object): object {
  const { params = {} } = useRoute();
  return defaults ? ObjectUtils.deepMerge(params, defaults) : params;
}
