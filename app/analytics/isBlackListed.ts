import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';

/** The list is typed by hand into the remote configuration: an entry that is no valid pattern matches nothing. */
export function isBlackListed(
  name: string,
  patterns: unknown = getRemoteConfigValue(RemoteConfigKeys.ActionTrackerBlacklist),
): boolean {
  return Array.isArray(patterns) && patterns.some((pattern) => matches(name, pattern));
}

function matches(name: string, pattern: unknown): boolean {
  try {
    return typeof pattern === 'string' && new RegExp(pattern).test(name);
  } catch {
    return false;
  }
}
