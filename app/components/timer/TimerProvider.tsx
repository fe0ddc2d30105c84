import { type ReactNode, useEffect, useState } from 'react';
import { createTimerStore } from './createTimerStore';
import { TimerContext } from './TimerContext';

/** Holds the app's named countdowns. A tick redraws only the components that call `useTimerInstance`. */
export function TimerProvider({ children }: { children: ReactNode }) {
  const [store] = useState(createTimerStore);
  useEffect(() => store.closeAll, [store]);
  return <TimerContext value={store}>{children}</TimerContext>;
}
