import type { ActionAlertInfo } from 'app/components/alerts/ActionAlertInfo';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { useLatest } from 'app/hooks/useLatest';
import { type DependencyList, useCallback, useEffect, useRef } from 'react';
import { defaultModalInfo } from './defaultModalInfo';
import { useInternetReachable } from './useInternetReachable';

interface InternetRequiredOptions {
  showModal?: boolean;
  /** Runs the last refused call when the connection returns. */
  retryWhenReachable?: boolean;
  modalInfo?: ActionAlertInfo;
}

/**
 * Guards an action that needs the internet: offline it does not run, and the result is `undefined`.
 * The guarded function is made anew only when the connection, an option or one of `dependencies` changes.
 */
export function useInternetRequired<Args extends unknown[], Result>(
  action: (...args: Args) => Result,
  { showModal = true, retryWhenReachable = false, modalInfo = defaultModalInfo }: InternetRequiredOptions = {},
  dependencies: DependencyList = [],
): (...args: Args) => Result | undefined {
  'use no memo'; // The caller's list, not the compiler, decides when the function is made anew.
  const isReachable = useInternetReachable();
  const { show } = useActionAlert();
  const latestAction = useLatest(action);
  const refusedArgs = useRef<Args>(undefined);

  useEffect(() => {
    const args = refusedArgs.current;
    if (!isReachable || !retryWhenReachable || !args) return;
    refusedArgs.current = undefined;
    latestAction.current(...args);
  }, [isReachable, retryWhenReachable, latestAction]);

  return useCallback(
    (...args: Args) => {
      if (isReachable) return latestAction.current(...args);
      if (retryWhenReachable) refusedArgs.current = args;
      if (showModal) show(modalInfo);
      return undefined;
    },
    [isReachable, retryWhenReachable, showModal, modalInfo, show, latestAction, ...dependencies],
  );
}
