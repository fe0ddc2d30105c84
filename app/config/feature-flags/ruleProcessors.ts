import { sanitizeVersion } from 'app/config/version/sanitizeVersion';
import { device } from 'app/platform/device';
import { os } from 'app/platform/os';
import { compareVersions } from 'app/utils/compareVersions';
import isEqual from 'fast-deep-equal';
import type { FeatureFlagRule, FlagMap, WatchedStore } from './FeatureFlagsConfig';

export interface RuleContext {
  /** The results of the presets. */
  processedRules: FlagMap;
  store?: WatchedStore;
  extraData?: object;
}

interface RuleProcessor {
  process(rule: FeatureFlagRule, context: RuleContext): Promise<boolean>;
}

const PlatformRuleProcessor: RuleProcessor = {
  process: async ({ platforms = [] }) => platforms.includes(os.name),
};

const VersionRuleProcessor: RuleProcessor = {
  async process({ min, max, versions }) {
    const compareWith = (version: string) => compareVersions(device.packageVersion, sanitizeVersion(version));
    if (versions) return versions.some((version) => compareWith(version) === 0);
    return (!min || compareWith(min) >= 0) && (!max || compareWith(max) <= 0);
  },
};

const PresetRuleProcessor: RuleProcessor = {
  process: async ({ presets = [] }, { processedRules }) =>
    presets.length > 0 && presets.every((preset) => processedRules[preset]),
};

const StoreRuleProcessor: RuleProcessor = {
  async process({ path, value }, { store }) {
    const found = path?.split('.').reduce(memberOf, store?.getState());
    return value === undefined ? Boolean(found) : isEqual(found, value);
  },
};

function memberOf(owner: unknown, name: string): unknown {
  return typeof owner === 'object' && owner !== null ? Reflect.get(owner, name) : undefined;
}

export const ruleProcessors: Record<string, RuleProcessor> = {
  platform: PlatformRuleProcessor,
  version: VersionRuleProcessor,
  presets: PresetRuleProcessor,
  'store-data': StoreRuleProcessor,
};
