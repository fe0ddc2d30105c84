import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';

/** The name of a professional type: "psychiatrist" is "Psiquiatra". */
export function translateType(key: string | null | undefined): string | null {
  const types = getRemoteConfigValue(RemoteConfigKeys.ProfessionalMainTypes) || [];
  return types.find((type) => type.key === key)?.name ?? null;
}
