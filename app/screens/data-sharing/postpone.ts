import { appActivity } from 'app/platform/appActivity';

export interface Postponed<Result> {
  /** Starts the work, or joins it. */
  runNow(): Promise<Result>;
  cancel(): void;
}

/** Runs `work` once: after the pause, or as soon as the app leaves the foreground, from where it may never return. */
export function postpone<Result>(work: () => Promise<Result>, pauseMs: number): Postponed<Result> {
  let running: Promise<Result> | undefined;
  const timer = setTimeout(runNow, pauseMs);
  const stopWatching = appActivity.subscribe((activity) => activity !== 'foreground' && runNow());

  function cancel() {
    clearTimeout(timer);
    stopWatching();
  }

  function runNow() {
    cancel();
    running ??= work();
    return running;
  }

  return { runNow, cancel };
}
