import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type LayoutHandler = (event: LayoutChangeEvent) => void;

interface IMeasuredSize {
  width?: number;
  height?: number;
}

/** The size of the view that gets the returned handler. Both fields are absent until it has been measured. */
export function useOnLayout(
  { onlyOnce = false }: { onlyOnce?: boolean } = {},
  onLayout?: LayoutHandler,
): [IMeasuredSize, LayoutHandler] {
  const [size, setSize] = useState<IMeasuredSize>({});

  function measure(event: LayoutChangeEvent) {
    const { width, height } = event.nativeEvent.layout;
    setSize((last) => {
      const isKept = (onlyOnce && last.width !== undefined) || (last.width === width && last.height === height);
      return isKept ? last : { width, height };
    });
    onLayout?.(event);
  }

  return [size, measure];
}
