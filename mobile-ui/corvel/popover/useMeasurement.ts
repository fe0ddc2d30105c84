import { useRef, useState } from 'react';
import type { View } from 'react-native';

export interface IMeasure {
  x: number;
  y: number;
  width: number;
  height: number;
  /** The position in the window. */
  pageX: number;
  pageY: number;
}

/** The last measure of the view that gets the reference, and the function that measures it (give it to `onLayout`). */
export function useMeasurement() {
  const view = useRef<View>(null);
  const [measure, setMeasure] = useState<IMeasure>();

  function measureView() {
    view.current?.measure((x, y, width, height, pageX, pageY) => setMeasure({ x, y, width, height, pageX, pageY }));
  }

  return [measure, view, measureView] as const;
}
