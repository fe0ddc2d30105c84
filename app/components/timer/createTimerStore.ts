import { serverNow } from 'app/services/http/serverClock';
import type { Identifier } from 'app/services/Identifier';

interface Timer {
  /** A countdown reports "running" first, also when it starts with no time left. */
  state: 'running' | 'stopped';
  /** Milliseconds left. */
  currentValue: number;
}

interface TimerStart {
  key: Identifier;
  /** Milliseconds, counted from `startDate`. */
  duration: number;
  startDate: string | Date;
}

export type TimerStore = ReturnType<typeof createTimerStore>;

const TICK_MS = 1000;

export function createTimerStore() {
  let timers: Readonly<Record<Identifier, Timer | undefined>> = {};
  const nextTicks = new Map<string, ReturnType<typeof setTimeout>>();
  const listeners = new Set<() => void>();

  function report(key: Identifier, timer: Timer | undefined) {
    const { [key]: _former, ...others } = timers;
    timers = timer ? { ...others, [key]: timer } : others;
    for (const listener of listeners) listener();
  }

  function cancelTick(key: Identifier) {
    clearTimeout(nextTicks.get(String(key)));
    nextTicks.delete(String(key));
  }

  function startTimer({ key, duration, startDate }: TimerStart) {
    // Each tick reads the clock, since timers stand still while the app is in the background.
    const endsAt = new Date(startDate).getTime() + duration;

    function tick(isFirst: boolean) {
      // Until a server has told its time, a phone whose clock is behind would show more than the whole duration.
      const currentValue = Math.min(duration, Math.max(0, endsAt - serverNow())) || 0;
      const isRunning = isFirst || currentValue > 0;
      const wait = Math.min(currentValue, TICK_MS);
      cancelTick(key);
      if (isRunning) nextTicks.set(String(key), setTimeout(tick, wait, false));
      report(key, { state: isRunning ? 'running' : 'stopped', currentValue });
    }
    tick(true);
  }

  /** With `close` the timer is removed. Without, it stays, stopped, with the time that was left. */
  function stopTimer(key: Identifier, close = false) {
    cancelTick(key);
    const timer = timers[key];
    if (timer) report(key, close ? undefined : { ...timer, state: 'stopped' });
  }

  return {
    startTimer,
    stopTimer,
    getTimers: () => timers,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    closeAll() {
      for (const key of Object.keys(timers)) stopTimer(key, true);
    },
  };
}
