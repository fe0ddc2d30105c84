import { createContext, type PropsWithChildren, useState } from 'react';
import { RemoteConfigSnapshot } from './RemoteConfigSnapshot';
import { useRemoteConfigFetchReady } from './useRemoteConfigFetchReady';

export const OpenedWith = createContext<RemoteConfigSnapshot['values'] | undefined>(undefined);

/**
 * The screen inside keeps the remote configuration with which it opened. After a failed fetch the values can come late:
 * they would load the screen's web page anew, and what somebody has written there would be lost.
 */
export function ConfigAsOpened({ children }: PropsWithChildren) {
  const isReady = useRemoteConfigFetchReady();
  const [values, setValues] = useState<RemoteConfigSnapshot['values']>();
  if (isReady && !values) setValues(RemoteConfigSnapshot.getInstance().values);
  return <OpenedWith value={values}>{children}</OpenedWith>;
}

/** `ConfigAsOpened` in the form that a navigator takes as `layout` or `screenLayout`. */
export const keepConfig = ({ children }: PropsWithChildren) => <ConfigAsOpened>{children}</ConfigAsOpened>;
