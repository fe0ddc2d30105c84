import { Environment } from 'app/config/environment/Environment';
import { domainOf } from './domainOf';

/** Whether the text holds a short link of the attribution service, on its domain or one sub-domain of it. */
export function validateUrlFromBranchIo(url: string): boolean {
  const shortLinkDomain = domainOf(Environment.ATTRIBUTION_LINKS_URL);
  const domains = url.match(/https?:\/\/[\w.-]+/gi)?.map(domainOf) ?? [];
  return domains.some((domain) => [domain, domain.replace(/^[\w-]+\./, '')].includes(shortLinkDomain));
}
