import { useState } from 'react';
import { Platform } from 'react-native';

/** Whether a control has the focus by keyboard. In the browser a tap focuses too, but needs no ring. */
export function useKeyboardFocus() {
  const [isFocused, setIsFocused] = useState(false);
  const handlers = {
    onFocus: () => setIsFocused(Platform.OS !== 'web' || !!document.activeElement?.matches(':focus-visible')),
    onBlur: () => setIsFocused(false),
  };
  return [isFocused, handlers] as const;
}
