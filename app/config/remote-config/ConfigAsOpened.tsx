import { createContext, type PropsWithChildren, useState } from 'react';
import { RemoteConfigSnapshot } from './RemoteConfigSnapshot';
import { useRemoteConfigFetchReady } from './useRemoteConfigFetchReady';

export const OpenedWith = createContext<RemoteConfigSnapshot['values'] | undefined>(undefined);

/**
 * Around a screen, which keeps the configuration that it has opened with. What a failed fetch brings later would load its
 * page anew, and with it lose what somebody has written there.
 */
export function ConfigAsOpened({ children }: PropsWithChildren) {
  const isReady = useRemoteConfigFetchReady();
  const [values, setValues] = useState<RemoteConfigSnapshot['values']>();
  if (isReady && !values) setValues(RemoteConfigSnapshot.getInstance().values);
  return <OpenedWith value={values}>{children}</OpenedWith>;
}

/** The same as the `layout` of a screen in a navigator. */
export const keepConfig = ({ children }: PropsWithChildren) => <ConfigAsOpened>{children}</ConfigAsOpened>;
