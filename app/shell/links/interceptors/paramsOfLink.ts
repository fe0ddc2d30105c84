import type { DeeplinkInterceptorContext } from './DeeplinkInterceptor';

export function paramsOfLink({ route, query }: DeeplinkInterceptorContext): Record<string, unknown> {
  return { ...route?.params, ...route?.child?.params, ...query };
}
