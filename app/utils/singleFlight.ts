/** Calls made while one is under way do not run again: they share its outcome. */
export function singleFlight<Args extends unknown[], Result>(
  work: (...args: Args) => Result | Promise<Result>,
): (...args: Args) => Promise<Result> {
  let running: Promise<Result> | undefined;
  return (...args) => {
    running ??= new Promise<Result>((resolve) => resolve(work(...args))).finally(() => {
      running = undefined;
    });
    return running;
  };
}
