/*
 * Reads and watches the keyboard's height through React Native's own keyboard events.
 */
import { Keyboard } from 'react-native';
import type { IKeyboardHeight } from './keyboardHeight';

export const keyboardHeight: IKeyboardHeight = {
  // There are no metrics while the keyboard is hidden, which counts as a height of 0.
  read: () => Keyboard.metrics()?.height ?? 0,
  watch(listener, { useWillShow, useWillHide }) {
    const show = Keyboard.addListener(useWillShow ? 'keyboardWillShow' : 'keyboardDidShow', (event) =>
      listener(event.endCoordinates.height),
    );
    const hide = Keyboard.addListener(useWillHide ? 'keyboardWillHide' : 'keyboardDidHide', () => listener(0));
    // Both subscriptions must end together, or the listener would still be called.
    return () => {
      show.remove();
      hide.remove();
    };
  },
};
