import { isRecord } from 'app/utils/isRecord';
import type { FeatureFlagDefinition } from './FeatureFlagsConfig';

export function isFlag(entry: unknown): entry is FeatureFlagDefinition {
  if (!isRecord(entry)) return false;
  const { rules, defaultValue, canary, ABTest } = entry;
  return (
    (rules === undefined || Array.isArray(rules)) &&
    (defaultValue === undefined || typeof defaultValue === 'boolean') &&
    (canary === undefined || isRaffle(canary, ['cut'])) &&
    (ABTest === undefined || isRaffle(ABTest, ['baseline', 'alternative']))
  );
}

function isRaffle(entry: unknown, weights: string[]): boolean {
  return (
    isRecord(entry) && typeof entry.identifier === 'string' && weights.every((name) => typeof entry[name] === 'number')
  );
}
