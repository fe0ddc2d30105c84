export interface NetReport {
  /** Null while the phone does not know yet. */
  reachable: boolean | null;
  type: string;
  cellularGeneration?: string | null;
  expensive?: boolean;
  /** Known on Wi-Fi and cable only. */
  ipAddress?: string | null;
}

export interface NetworkState {
  fetch(): Promise<NetReport>;
  /** Reports the present state at once, then each change. */
  subscribe(listener: (report: NetReport) => void): () => void;
}

function readReport(): NetReport {
  return { reachable: navigator.onLine, type: navigator.onLine ? 'unknown' : 'none' };
}

export const network: NetworkState = {
  fetch: async () => readReport(),
  subscribe(listener) {
    const report = () => listener(readReport());
    addEventListener('online', report);
    addEventListener('offline', report);
    report();
    return () => {
      removeEventListener('online', report);
      removeEventListener('offline', report);
    };
  },
};
