import { InternetReachabilityContext } from 'app/components/connectivity/InternetReachabilityContext';
import { splash } from 'app/platform/splash';
import { StartSpinner } from 'app/shell/StartSpinner';
import { restoreSession } from 'app/store/account/thunks/restoreSession';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { type ReactNode, useEffect, useState } from 'react';
import { runStartUpWork } from './runStartUpWork';
import { useLatePartFetch } from './useLatePartFetch';
import { useProspectingEligibility } from './useProspectingEligibility';
import { useReachability } from './useReachability';

/** Runs the start-up work, and keeps back everything inside it until the connection and the analytics user are known. */
export function StartLoading({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const reachability = useReachability();
  const [isReady, setIsReady] = useState(false);
  const knowsNetwork = reachability !== undefined;

  useEffect(() => {
    dispatch(restoreSession());
  }, [dispatch]);

  useEffect(() => {
    if (knowsNetwork) runStartUpWork(dispatch).then(() => setIsReady(true));
  }, [knowsNetwork, dispatch]);

  useEffect(() => {
    if (isReady) splash.hide();
  }, [isReady]);

  useProspectingEligibility(isReady);
  useLatePartFetch(isReady, reachability?.reachable ?? false);

  if (!isReady || !reachability) return <StartSpinner />;
  return <InternetReachabilityContext value={reachability}>{children}</InternetReachabilityContext>;
}
