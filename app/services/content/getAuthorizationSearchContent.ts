import { Environment } from 'app/config/environment/Environment';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';

/** The search service has a token of its own, which remote configuration can replace without a release. */
export function getAuthorizationSearchContent(): string {
  return (
    getRemoteConfigValue(RemoteConfigKeys.AuthMsContentRecommendation) || Environment.TOKEN_MS_CONTENT_RECOMMENDATION
  );
}
