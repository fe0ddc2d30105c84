export interface LatestWins {
  /** Begins a request and aborts the one before. An answer counts only while its signal is not aborted. */
  next(): AbortSignal;
  cancel(): void;
}

/** Keeps a late answer from replacing a newer one. */
export function latestWins(): LatestWins {
  let current: AbortController | undefined;
  return {
    next() {
      current?.abort();
      current = new AbortController();
      return current.signal;
    },
    cancel: () => current?.abort(),
  };
}
