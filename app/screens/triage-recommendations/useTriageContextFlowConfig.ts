import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { MockConfigPreferenceWithContextFlow } from 'app/config/tables/MockConfigPreferenceWithContextFlow';
import { isRecord } from 'app/utils/isRecord';

export function useTriageContextFlowConfig() {
  const config: unknown = useRemoteConfig(RemoteConfigKeys.TriagePreferenceWithContextFlow);
  const limit = isRecord(config) ? config.limitProfessionals : undefined;
  return {
    limitProfessionals: typeof limit === 'number' ? limit : MockConfigPreferenceWithContextFlow.limitProfessionals,
  };
}
