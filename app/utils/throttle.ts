interface Throttled<Args extends unknown[]> {
  (...args: Args): void;
  /** Runs a call that is still waiting, and ends the window. */
  flush(): void;
}

/** Runs at most once in `windowMs`: the first call at once, the last of a burst when its window ends. */
export function throttle<Args extends unknown[]>(work: (...args: Args) => void, windowMs: number): Throttled<Args> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: Args | undefined;

  function endWindow(run: (...args: Args) => void) {
    const args = waiting;
    clearTimeout(timer);
    timer = undefined;
    waiting = undefined;
    if (args) run(...args);
  }

  function call(...args: Args) {
    if (timer !== undefined) {
      waiting = args;
      return;
    }
    timer = setTimeout(() => endWindow(call), windowMs);
    work(...args);
  }

  return Object.assign(call, { flush: () => endWindow(work) });
}
