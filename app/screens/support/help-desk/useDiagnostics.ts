import { useRequest } from 'app/components/requests/useRequest';
import { Environment } from 'app/config/environment/Environment';
import { FeatureFlagsContext } from 'app/config/feature-flags/FeatureFlagsContext';
import { useNotificationPermission } from 'app/notifications/permission/useNotificationPermission';
import { sessionSelector, subscriptionSelector } from 'app/store/account/accountSelectors';
import { useAppVersion } from 'app/store/app-state/useAppVersion';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useContext, useEffect, useEffectEvent } from 'react';
import { gatherDiagnostics, gatherExperiments } from './gatherDiagnostics';
import { boolText, type Diagnostics, type Row } from './report';

export function useDiagnostics(): Diagnostics {
  const { installVersion } = useAppVersion();
  const { data: user, profile } = useAppSelector(sessionSelector);
  const { data: plans = [] } = useAppSelector(subscriptionSelector);
  const { granted, rejected, check } = useNotificationPermission();
  const featureFlags = useContext(FeatureFlagsContext);
  const gathered = useRequest(gatherDiagnostics, [], { scope: 'useDiagnostics' });
  const experiments = useRequest(gatherExperiments, [], { scope: 'useDiagnostics.experiments' });

  const checkPermission = useEffectEvent(check);
  useEffect(() => {
    void checkPermission();
  }, []);

  const flags = Object.entries(featureFlags?.flags ?? {}).map(([key, isOn]): Row => [key, boolText(isOn)]);
  const withoutPermission = rejected ? 'rejeitada' : 'Not Asked';
  return {
    ...gathered.data,
    isProduction: Environment.isProduction(),
    releaseNotes: Environment.RELEASE_NOTES,
    version: Environment.VERSION,
    environment: Environment.ENV,
    apiUrl: Environment.APP_URL_API,
    installVersion,
    profileId: profile?.profileId?.toString(),
    userId: user?.userId,
    email: profile?.email,
    plans: plans.map(({ planId, id, status }) => `-> ${planId} / ${id} / ${status}`).join('\n'),
    permission: granted ? 'Ativa' : withoutPermission,
    flags: featureFlags?.loading ? undefined : flags,
    experiments: experiments.data,
  };
}
