import { FeatureFlagsDefault } from 'app/config/tables/FeatureFlagsDefault';
import { ObjectUtils } from 'app/utils/ObjectUtils';
import type { FeatureFlagsConfig } from './FeatureFlagsConfig';

type ConfigsByVersion = Record<string, FeatureFlagsConfig>;

/** The remote set of this version, laid over the built-in one. Without a remote set there is no configuration. */
export function chooseFlagsConfig(
  remote: ConfigsByVersion | null,
  apiVersion?: string,
): FeatureFlagsConfig | undefined {
  const versionSet = remote ? filterByApiVersion(apiVersion, remote) : undefined;
  const builtInSet = filterByApiVersion(apiVersion, FeatureFlagsDefault);
  return versionSet && builtInSet ? ObjectUtils.deepMerge(versionSet, builtInSet) : versionSet;
}

function filterByApiVersion(apiVersion: string | undefined, configs: ConfigsByVersion) {
  return (apiVersion && configs[apiVersion]) || configs['v1.0'];
}
