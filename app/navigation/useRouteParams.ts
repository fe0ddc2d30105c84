import { useRoute } from '@react-navigation/native';
import { ObjectUtils } from 'app/utils/ObjectUtils';

/** The parameters of the current route, laid over `defaults` at every depth. A link may leave any of them out. */
export function useRouteParams<Params extends object = Record<string, unknown>>(): Partial<Params>;
export function useRouteParams<Params extends object>(defaults: Params): Params;
export function useRouteParams(defaults?: object): object {
  const { params = {} } = useRoute();
  return defaults ? ObjectUtils.deepMerge(params, defaults) : params;
}
