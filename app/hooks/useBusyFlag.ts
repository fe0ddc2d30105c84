import { useState } from 'react';

export type WhileBusy = <Result>(work: () => Promise<Result>) => Promise<Result>;

/** `isBusy` is true while any work given to `whileBusy` runs. `whileBusy` keeps its identity. */
export function useBusyFlag(): [isBusy: boolean, whileBusy: WhileBusy] {
  const [running, setRunning] = useState(0);
  const [whileBusy] = useState<WhileBusy>(() => <Result>(work: () => Promise<Result>) => {
    setRunning((count) => count + 1);
    return work().finally(() => setRunning((count) => count - 1));
  });
  return [running > 0, whileBusy];
}
