interface Debounced<Args extends unknown[]> {
  (...args: Args): void;
  cancel(): void;
}

/** Runs once the calls have paused for `waitMs`, with the arguments of the last one. */
export function debounce<Args extends unknown[]>(work: (...args: Args) => void, waitMs: number): Debounced<Args> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const schedule = (...args: Args) => {
    cancel();
    timer = setTimeout(() => work(...args), waitMs);
  };
  return Object.assign(schedule, { cancel });
}
