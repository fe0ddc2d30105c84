import { Environment } from 'app/config/environment/Environment';
import type { ReactNode } from 'react';
import { UnleashUserContext } from './UnleashUserContext';

/** Runs the flag proxy's client in production. The flags of `FeatureFlagsKeys` do not come from it. */
export function UnleashFlagProvider({ children }: { children?: ReactNode }) {
  return (
    <>
      {Environment.isProduction() && <UnleashUserContext />}
      {children}
    </>
  );
}
