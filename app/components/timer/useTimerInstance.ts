import { useContext, useSyncExternalStore } from 'react';
import { TimerContext } from './TimerContext';

/** The countdowns by key, and the ways to start and stop one. Call it from a small view: each tick redraws it. */
export function useTimerInstance() {
  const store = useContext(TimerContext);
  if (!store) throw new Error('useTimerInstance should be used inside a TimerProvider');
  const timers = useSyncExternalStore(store.subscribe, store.getTimers);
  return { timers, startTimer: store.startTimer, stopTimer: store.stopTimer };
}
