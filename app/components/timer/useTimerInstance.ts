import type { Identifier } from 'app/services/Identifier';
import { useContext, useSyncExternalStore } from 'react';
import { TimerContext } from './TimerContext';

/** The countdowns by key, and the ways to start and stop one. Call it from a small view: each tick redraws it. */
export function useTimerInstance() {
  const store = useTimerStore();
  const timers = useSyncExternalStore(store.subscribe, store.getTimers);
  return { timers, startTimer: store.startTimer, stopTimer: store.stopTimer };
}

/** Whether a countdown has run out. Its ticks redraw nothing. */
export function useIsTimerStopped(key: Identifier | undefined): boolean {
  const store = useTimerStore();
  return useSyncExternalStore(store.subscribe, () => key !== undefined && store.getTimers()[key]?.state === 'stopped');
}

function useTimerStore() {
  const store = useContext(TimerContext);
  if (!store) throw new Error('useTimerInstance should be used inside a TimerProvider');
  return store;
}
