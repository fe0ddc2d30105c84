import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { MockConfigPreferenceWithContextFlow } from 'app/config/tables/MockConfigPreferenceWithContextFlow';
import { isRecord } from 'app/utils/isRecord';

export function useTriageContextFlowConfig() {
  const held: unknown = useRemoteConfig(RemoteConfigKeys.TriagePreferenceWithContextFlow);
  const config = isRecord(held) ? held : MockConfigPreferenceWithContextFlow;
  const { limitProfessionals: limit } = config;
  return {
    ...config,
    limitProfessionals: typeof limit === 'number' ? limit : MockConfigPreferenceWithContextFlow.limitProfessionals,
  };
}
