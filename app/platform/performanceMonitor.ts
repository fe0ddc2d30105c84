import { record } from './recorder';

interface HttpOutcome {
  status: number;
  responseType: string;
  payloadSize: number;
}

export interface HttpMetric {
  start(): void;
  putAttribute(name: string, value: string): void;
  stop(outcome: HttpOutcome): void;
}

export interface PerformanceMonitor {
  setCollection(isOn: boolean): void;
  httpMetric(url: string, method: string): HttpMetric;
  /** Begins a trace. It is reported only if `ready` is called. */
  trace(name: string): { ready(): void };
}

/** The local version measures and keeps the results for the tests. It sends nothing. */
export const performanceMonitor: PerformanceMonitor = {
  setCollection: (isOn) => record('performanceMonitor', 'setCollection', isOn),

  httpMetric(url, method) {
    const attributes: Record<string, string> = {};
    let startedAt = Date.now();
    return {
      start() {
        startedAt = Date.now();
      },
      putAttribute(name, value) {
        attributes[name] = value;
      },
      stop(outcome) {
        const durationMs = Date.now() - startedAt;
        record('performanceMonitor', 'httpMetric', { url, method, attributes, ...outcome, durationMs });
      },
    };
  },

  trace(name) {
    const startedAt = Date.now();
    return { ready: () => record('performanceMonitor', 'trace', { name, durationMs: Date.now() - startedAt }) };
  },
};
