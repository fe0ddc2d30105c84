import type { ReactNode } from 'react';
import type { FeatureFlagKey } from './FeatureFlagsKeys';
import { useFeatureToggle } from './useFeatureToggle';

interface IFeatureToggleProps {
  flag: FeatureFlagKey;
  assumingThat?: boolean;
  unless?: boolean;
  children: ReactNode;
}

export function FeatureToggle({ flag, assumingThat = true, unless = false, children }: IFeatureToggleProps) {
  const [isOn] = useFeatureToggle(flag);
  return isOn && assumingThat && !unless ? children : null;
}
