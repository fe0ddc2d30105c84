import { createContext } from 'react';
import type { FlagMap } from './FeatureFlagsConfig';

interface FeatureFlags {
  flags: FlagMap;
  /** True until the fetch of the remote configuration has ended. */
  loading: boolean;
  forceReload: () => void;
}

export const FeatureFlagsContext = createContext<FeatureFlags | undefined>(undefined);
