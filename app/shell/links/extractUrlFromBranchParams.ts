import type { LinkParams } from 'app/platform/incomingLinks';
import { os } from 'app/platform/os';
import { safeDecodeUri } from 'app/utils/safeDecodeUri';

const firstText = (...values: unknown[]) =>
  values.find((value): value is string => typeof value === 'string' && value !== '');

/** The address that a link leads to, from the parameters that the attribution service gives for it. */
export function extractUrlFromBranchParams(params: LinkParams = {}): string | undefined {
  return firstText(
    params['+non_branch_link'],
    platformPath(params),
    params.$deeplink_path,
    params.deeplink_path,
    params.$desktop_url,
    params.$canonical_url,
  );
}

/** The path for this phone, with each "$name" in it filled from the query of the link that was clicked. */
function platformPath(params: LinkParams): string | undefined {
  const path = firstText(params[`$${os.name}_deeplink_path`], params[`${os.name}_deeplink_path`]);
  const query = safeDecodeUri(firstText(params['~referring_link']) ?? '').split('?')[1];
  if (!path || !query) return path;

  return query.split('&').reduce((filled, pair) => {
    const [key, value = ''] = pair.split('=');
    return key ? filled.replace(`$${key}`, () => value) : filled;
  }, path);
}
