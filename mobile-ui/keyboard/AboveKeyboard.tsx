import type { ReactNode } from 'react';

export interface IAboveKeyboardProps {
  nativeID: string;
  children: ReactNode;
}

/** A browser's keyboard brings its own bar with arrows. */
export function AboveKeyboard(_props: IAboveKeyboardProps): ReactNode {
  return null;
}
