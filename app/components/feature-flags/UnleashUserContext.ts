import { device } from 'app/platform/device';
import { type FlagProxyContext, flagProxy } from 'app/platform/flagProxy';
import type { Subscription } from 'app/services/account/Subscription';
import type { SessionUser } from 'app/services/session/SessionUser';
import { companyPlansSelector, currentUserSelector, subscriptionSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect } from 'react';
import { startFlagProxy } from './startFlagProxy';

/** Starts the flag proxy's client, and tells it whenever the user or their plans change. Draws nothing. */
export function UnleashUserContext() {
  const user = useAppSelector(currentUserSelector);
  const periodicPlans = useAppSelector((state) => subscriptionSelector(state).data);
  const companyPlans = useAppSelector(companyPlansSelector);

  useEffect(() => {
    flagProxy.updateContext(toFlagProxyContext(user, [...(periodicPlans ?? []), ...(companyPlans ?? [])]));
  }, [user, periodicPlans, companyPlans]);
  // After the context, or the client would ask twice at its start.
  useEffect(startFlagProxy, []);

  return null;
}

function toFlagProxyContext(user: SessionUser | undefined, subscriptions: Subscription[]): FlagProxyContext {
  const active = subscriptions.filter(({ status }) => status === 'active');
  return {
    userId: user?.userId,
    properties: {
      platform: 'mobile',
      bundle: device.bundleId ?? '',
      appVersion: device.version,
      email: user?.email ?? '',
      hasActiveCorporatePlan: String(active.some(({ plan }) => plan?.type === 'corporate_subscription')),
      userType: 'user',
      planIds: active.map(({ planId }) => planId).join(','),
    },
  };
}
