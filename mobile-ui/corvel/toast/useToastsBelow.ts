import { useIsScreenInFront } from 'app/hooks/useIsScreenInFront';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { useEffect, useId } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { toastCeiling } from './toastCeiling';

/** The `onLayout` for a screen's top bar. It keeps toasts below the bar, or they would cover the back button. */
export function useToastsBelow(onLayout?: (event: LayoutChangeEvent) => void) {
  const id = useId();
  const isInFront = useIsScreenInFront();
  const [{ height = 0 }, measure] = useOnLayout({}, onLayout);
  useEffect(() => (isInFront ? toastCeiling.addBar(id, height) : undefined), [isInFront, id, height]);
  return measure;
}
