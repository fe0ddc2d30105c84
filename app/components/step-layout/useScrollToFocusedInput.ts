import { unit } from 'mobile-ui/grid/unit';
import { useEffect, useRef } from 'react';
import { Keyboard, type ScrollView, TextInput } from 'react-native';

const ROOM_ABOVE_KEYBOARD = unit(14);

/** A ref for a scroll view that brings the focused input into sight when the keyboard has opened. */
export function useScrollToFocusedInput(isEnabled: boolean) {
  const scrollView = useRef<ScrollView>(null);

  useEffect(() => {
    if (!isEnabled) return;
    const listener = Keyboard.addListener('keyboardDidShow', () => {
      const input = TextInput.State.currentlyFocusedInput();
      if (input) scrollView.current?.scrollResponderScrollNativeHandleToKeyboard(input, ROOM_ABOVE_KEYBOARD, true);
    });
    return () => listener.remove();
  }, [isEnabled]);

  return scrollView;
}
