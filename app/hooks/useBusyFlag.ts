import { useState } from 'react';

export type WhileBusy = <Result>(work: () => Promise<Result>) => Promise<Result>;

/** A flag that is on while any work given to the second result runs. That function keeps its identity. */
export function useBusyFlag(): [isBusy: boolean, whileBusy: WhileBusy] {
  const [running, setRunning] = useState(0);
  const [whileBusy] = useState<WhileBusy>(() => <Result>(work: () => Promise<Result>) => {
    setRunning((count) => count + 1);
    return work().finally(() => setRunning((count) => count - 1));
  });
  return [running > 0, whileBusy];
}
