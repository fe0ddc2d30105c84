/*
 * Gives a component the functions that end its opening trace and run further named ones. They
 * share one opening session and one map of sessions, which belong to a single mounted component.
 */
import { type ComponentType, useState } from 'react';
import { PerformanceMeasureSession } from './PerformanceMeasureSession';

export interface IPerformanceMeasureProps {
  profileTracerReady: () => void;
  profileTracerFail: () => void;
  /** Further traces of the same component, such as one for each load. */
  performance: Record<'startTraceSession' | 'completeTraceSession' | 'failTraceSession', (name: string) => void>;
}

/** Measures from a component's first render until it calls `profileTracerReady`. */
export function withPerformanceMeasure<Props extends IPerformanceMeasureProps>(
  Component: ComponentType<Props>,
  traceName: string,
) {
  return function Measured(props: Omit<Props, keyof IPerformanceMeasureProps>) {
    // The state initializer keeps the same sessions across rerenders. Calling startMeasuring in
    // the render itself would begin a new trace each time.
    const [measures] = useState(() => startMeasuring(traceName));
    return <Component {...(props as Props)} {...measures} />;
  };
}

function startMeasuring(traceName: string): IPerformanceMeasureProps {
  const opening = new PerformanceMeasureSession(traceName);
  const sessions = new Map<string, PerformanceMeasureSession>();
  return {
    profileTracerReady: opening.ready,
    profileTracerFail: opening.fail,
    performance: {
      // Under Root, the name load gives the trace Root_load. Starting a name again replaces its
      // session, and the earlier trace goes unreported.
      startTraceSession: (name) => void sessions.set(name, new PerformanceMeasureSession(`${traceName}_${name}`)),
      // A name that was never started is ignored.
      completeTraceSession: (name) => sessions.get(name)?.ready(),
      failTraceSession: (name) => sessions.get(name)?.fail(),
    },
  };
}
