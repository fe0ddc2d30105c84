import { DeeplinkBuilder, type DeeplinkParams } from './DeeplinkBuilder';

export function getDeeplink(link: string, pathParams: DeeplinkParams = {}, queryParams: DeeplinkParams = {}): string {
  return DeeplinkBuilder.withLink(link).setPathParams(pathParams).setQueryParams(queryParams).build();
}
