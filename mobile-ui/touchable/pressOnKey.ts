import { Platform } from 'react-native';

/** Props that make a key press a control. The browser does that for buttons alone, not for other roles. */
export function pressOnKey(key: ' ' | 'Enter' | 'Escape', press: () => void) {
  if (Platform.OS !== 'web') return null;
  return {
    onKeyDown(event: { key?: string; repeat?: boolean; preventDefault(): void }) {
      if (event.key !== key) return;
      event.preventDefault();
      if (!event.repeat) press();
    },
  };
}
