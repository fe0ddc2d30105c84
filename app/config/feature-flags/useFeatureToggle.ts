import { useContext } from 'react';
import { FeatureFlagsContext } from './FeatureFlagsContext';
import type { FeatureFlagKey } from './FeatureFlagsKeys';

/** `isOn` is undefined until the flags have been evaluated, and for a flag that the configuration lacks. */
export function useFeatureToggle(
  flagKey: FeatureFlagKey,
): [isOn: boolean | undefined, loading: boolean, forceReload: () => void] {
  const context = useContext(FeatureFlagsContext);
  if (!context) throw new Error('useFeatureToggle should only be used wrapped inside a FeatureFlagsProvider');
  return [context.flags[flagKey], context.loading, context.forceReload];
}
