import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { ObjectUtils } from 'app/utils/ObjectUtils';
import { type ReactNode, useEffect, useState } from 'react';
import { chooseFlagsConfig } from './chooseFlagsConfig';
import type { FlagMap, WatchedStore } from './FeatureFlagsConfig';
import { FeatureFlagsContext } from './FeatureFlagsContext';
import { FeatureFlagsRulesProcessor } from './FeatureFlagsRulesProcessor';
import { rerunFeatureFlags } from './rerunFeatureFlags';

interface IFeatureFlagsProviderProps {
  children?: ReactNode;
  store?: WatchedStore;
  extraData?: object;
  apiVersion?: string;
  onFlagChange?: (flags: FlagMap) => void;
}

export function FeatureFlagsProvider({
  children,
  store,
  extraData,
  apiVersion,
  onFlagChange,
}: IFeatureFlagsProviderProps) {
  const { value: remoteConfigs, loading } = useRemoteConfig(RemoteConfigKeys.FeatureFlags, undefined, false);
  const [flags, setFlags] = useState<FlagMap>({});

  useEffect(() => {
    const stopListening = FeatureFlagsRulesProcessor.addEventListener((newFlags = {}) => {
      onFlagChange?.(newFlags);
      // With a rule that reads the store, flags are evaluated after every action. Screens redraw only when one changed.
      setFlags((oldFlags) => (ObjectUtils.deepDifferent(oldFlags, newFlags) ? newFlags : oldFlags));
    });
    FeatureFlagsRulesProcessor.setup(chooseFlagsConfig(remoteConfigs, apiVersion), store, extraData).start();
    return () => {
      stopListening();
      FeatureFlagsRulesProcessor.setup(undefined);
    };
  }, [remoteConfigs, apiVersion, store, extraData, onFlagChange]);

  return (
    <FeatureFlagsContext value={{ flags, loading, forceReload: rerunFeatureFlags }}>{children}</FeatureFlagsContext>
  );
}
