import { type ComponentType, useState } from 'react';
import { PerformanceMeasureSession } from './PerformanceMeasureSession';

export interface IPerformanceMeasureProps {
  profileTracerReady: () => void;
}

/** Measures from a component's first render until it calls `profileTracerReady`. */
export function withPerformanceMeasure<Props extends IPerformanceMeasureProps>(
  Component: ComponentType<Props>,
  traceName: string,
) {
  return function Measured(props: Omit<Props, keyof IPerformanceMeasureProps>) {
    const [session] = useState(() => new PerformanceMeasureSession(traceName));
    return <Component {...(props as Props)} profileTracerReady={session.ready} />;
  };
}
