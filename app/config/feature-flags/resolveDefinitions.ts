import { environmentName } from 'app/config/environment/environmentName';
import { isRecord } from 'app/utils/isRecord';
import type { FeatureFlagDefinition } from './FeatureFlagsConfig';
import { isFlag } from './isFlag';

const ENVIRONMENTS = ['production', 'staging', 'development'];

/**
 * The definition of each entry in this build: an entry can have one for each environment.
 * An entry without a usable definition turns only its own flag off.
 */
export function resolveDefinitions(entries: object | undefined): [key: string, definition: FeatureFlagDefinition][] {
  return Object.entries(entries ?? {}).map(([key, entry]: [string, unknown]) => {
    const definition = isEnvironmentRulesSet(entry) ? entry[environmentName()] : entry;
    return [key, isFlag(definition) ? definition : {}];
  });
}

function isEnvironmentRulesSet(entry: unknown): entry is Record<string, unknown> {
  return isRecord(entry) && Object.keys(entry).every((name) => ENVIRONMENTS.includes(name));
}
