import type { ReactNode } from 'react';

/** Holds the place of the watch for presses outside a list, which is still to come. */
export function PressOutSideProvider({ children }: { children: ReactNode }) {
  return children;
}
