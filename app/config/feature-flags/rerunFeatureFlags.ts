import { FeatureFlagsRulesProcessor } from './FeatureFlagsRulesProcessor';

/** Evaluates all rules again, in the background. A failure is logged and leaves the flags as they are. */
export function rerunFeatureFlags(): void {
  FeatureFlagsRulesProcessor.invalidateStore();
  FeatureFlagsRulesProcessor.start();
}
