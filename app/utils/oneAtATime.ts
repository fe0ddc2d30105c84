/** A queue: each piece of work begins when the one before it has ended, well or badly. */
export function oneAtATime(): <Result>(work: () => Result | Promise<Result>) => Promise<Result> {
  let last: Promise<unknown> = Promise.resolve();
  return (work) => {
    const result = last.then(work);
    // A failure reaches only the caller who handed in the work, not those who wait behind it.
    last = result.catch(() => {});
    return result;
  };
}
