/** A queue: each piece of work begins when the one before it has ended, well or badly. */
export function oneAtATime(): <Result>(work: () => Result | Promise<Result>) => Promise<Result> {
  let last: Promise<unknown> = Promise.resolve();
  return (work) => {
    const result = last.then(work);
    // The failure belongs to whoever handed in the work, not to those behind.
    last = result.catch(() => {});
    return result;
  };
}
