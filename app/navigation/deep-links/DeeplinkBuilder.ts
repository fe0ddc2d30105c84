import { DEEPLINK_PROTOCOL, OLD_DEEPLINK_PROTOCOL } from './protocols';

export type DeeplinkParams = Record<string, unknown>;

const PATH_PARAMETER = /:([a-z]\w*)(\?)?/gi;
const REPEATED_SLASHES = /([^:])\/{2,}/g;

const encode = (value: unknown) => encodeURIComponent(String(value ?? ''));

/** Makes an app link from a pattern of `Deeplinks`, or from another app link. */
export class DeeplinkBuilder {
  link?: string;
  pathParams: DeeplinkParams = {};
  queryParams: DeeplinkParams = {};

  static withLink(link: string): DeeplinkBuilder {
    return new DeeplinkBuilder().setLink(link);
  }

  setLink(link: string): this {
    this.link = link;
    return this;
  }

  setPathParams(pathParams: DeeplinkParams): this {
    this.pathParams = pathParams;
    return this;
  }

  setQueryParams(queryParams: DeeplinkParams): this {
    this.queryParams = queryParams;
    return this;
  }

  addPathParam(key: string, value: unknown): this {
    return this.setPathParams({ ...this.pathParams, [key]: value });
  }

  addQueryParam(key: string, value: unknown): this {
    return this.setQueryParams({ ...this.queryParams, [key]: value });
  }

  isLink(): boolean {
    return Boolean(this.link);
  }

  build(): string {
    if (!this.link) throw new Error('Link is required');
    const path = this.fillPath(this.link.replace(OLD_DEEPLINK_PROTOCOL, '').replace(DEEPLINK_PROTOCOL, ''));
    const pairs = Object.entries(this.queryParams).map(([key, value]) => `${key}=${encode(value)}`);
    // A link from a server may bring a query of its own.
    const query = pairs.length > 0 ? `${path.includes('?') ? '&' : '?'}${pairs.join('&')}` : '';
    return `${DEEPLINK_PROTOCOL}${path}${query}`.replace(REPEATED_SLASHES, '$1/');
  }

  private fillPath(pattern: string): string {
    const given = Object.entries(this.pathParams);
    return pattern.replace(PATH_PARAMETER, (placeholder, name: string, optionalMark?: string) => {
      const entry = given.find(([key]) => key.toLowerCase() === name.toLowerCase());
      return entry || optionalMark ? encode(entry?.[1]) : placeholder;
    });
  }
}
