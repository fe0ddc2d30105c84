import { flagProxy } from 'app/platform/flagProxy';
import { companyPlansSelector, currentUserSelector, subscriptionSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect } from 'react';
import { startFlagProxy } from './startFlagProxy';
import { toFlagProxyContext } from './toFlagProxyContext';

/** Starts the flag proxy's client, and tells it whenever the user or their plans change. Draws nothing. */
export function UnleashUserContext() {
  const user = useAppSelector(currentUserSelector);
  const periodicPlans = useAppSelector((state) => subscriptionSelector(state).data);
  const companyPlans = useAppSelector(companyPlansSelector);

  useEffect(startFlagProxy, []);
  useEffect(() => {
    flagProxy.updateContext(toFlagProxyContext(user, [...(periodicPlans ?? []), ...(companyPlans ?? [])]));
  }, [user, periodicPlans, companyPlans]);

  return null;
}
