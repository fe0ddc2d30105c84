import { performanceMonitor } from 'app/platform/performanceMonitor';

let measurement: 'undecided' | 'enabled' | 'disabled' = 'undecided';

/** One named trace, from its construction to `ready`. */
export class PerformanceMeasureSession {
  static setGlobalEnabled(): void {
    measurement = 'enabled';
  }

  static setGlobalDisabled(): void {
    measurement = 'disabled';
  }

  private trace?: { ready(): void };

  constructor(name: string) {
    // The root's own trace begins before the root has decided whether to measure.
    if (measurement !== 'disabled') this.trace = performanceMonitor.trace(name);
  }

  /** Reports the trace, once, if measuring is on. */
  readonly ready = (): void => {
    if (measurement === 'enabled') this.trace?.ready();
    this.trace = undefined;
  };

  /** Drops the trace: how long a failure took would only blur the figures of what worked. */
  readonly fail = (): void => {
    this.trace = undefined;
  };
}
