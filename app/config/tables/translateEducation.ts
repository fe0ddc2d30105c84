import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';

/** The name of a kind of education: "master" is "Mestrado". */
export function translateEducation(key: string | null | undefined): string {
  const kinds = getRemoteConfigValue(RemoteConfigKeys.EducationMainTypes) || [];
  return kinds.find((kind) => kind.key === key)?.name ?? '';
}
