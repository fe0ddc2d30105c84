import { isSameOrigin } from 'app/platform/web-page/isSameOrigin';
import { withQuery } from 'app/utils/withQuery';

interface DialogAddressParts {
  /** From the remote configuration, which may name any site. */
  page: string;
  /** The service's own web site: no other gets the token. */
  site: string;
  params: object;
  token: string;
  random: number;
}

export function dialogAddress({ page, site, params, token, random }: DialogAddressParts): string {
  const t = isSameOrigin(page, site) ? token : undefined;
  return withQuery(`${page}/`, { ...params, t, displayHeader: false, r: random });
}

/** For an address that goes into a log, or on to somebody else. */
export function withoutToken(address: string): string {
  return address.replace(/([?&])t=[^&#]*&?/g, '$1').replace(/[?&]$/, '');
}
