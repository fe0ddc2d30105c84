/*
 * Keeps a component up to date on the keyboard's height, from which its visibility follows.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { type IKeyboardOptions, keyboardHeight } from './keyboardHeight';

/**
 * Made once, so it stays the same function between renders.
 */
const dismiss = () => Keyboard.dismiss();

export function useKeyboard({
  useWillShow,
  useWillHide,
}: IKeyboardOptions = {}): [isVisible: boolean, dismiss: () => void, height: number] {
  const [height, setHeight] = useState(keyboardHeight.read);
  // Depending on the two flags, not the options object, avoids a new subscription at each render.
  useEffect(() => keyboardHeight.watch(setHeight, { useWillShow, useWillHide }), [useWillShow, useWillHide]);
  return [height > 0, dismiss, height];
}
