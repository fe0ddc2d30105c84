import { appActivity } from 'app/platform/appActivity';
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import type { Persistor } from 'redux-persist';

const LONGEST_WAIT_MS = 1000;

interface IPersistenceGateProps {
  persistor: Persistor;
  children: ReactNode;
}

/** Holds the app back until the stored slices are restored, for a second at most. Later ones are still taken in. */
export function PersistenceGate({ persistor, children }: IPersistenceGateProps) {
  const isRestored = useSyncExternalStore(persistor.subscribe, () => persistor.getState().bootstrapped);
  const [hasWaited, setHasWaited] = useState(false);

  useEffect(() => {
    if (isRestored) return;
    const timer = setTimeout(() => setHasWaited(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isRestored]);

  useEffect(
    () =>
      appActivity.subscribe((activity) => {
        // The phone may end the app from now on, and its last change would be lost.
        if (activity !== 'foreground') persistor.flush();
      }),
    [persistor],
  );

  return isRestored || hasWaited ? children : null;
}
