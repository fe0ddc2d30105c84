export class TimeLimitError extends Error {
  override name = 'TimeLimitError';
}

/** Stops waiting after the limit, with a `TimeLimitError`. The work itself goes on. */
export function withTimeLimit<Result>(work: Promise<Result>, limitMs: number): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new TimeLimitError(`No answer within ${limitMs} ms`)), limitMs);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
