import { type ReactNode, useState } from 'react';
import { SOSContext, SOSStore } from './SOSContext';

/** Holds the state of urgent care for the whole app, since a person may leave its screens while they wait. */
export function SOSContextProvider({ children }: { children: ReactNode }) {
  const [store] = useState(() => new SOSStore());
  return <SOSContext value={store}>{children}</SOSContext>;
}
