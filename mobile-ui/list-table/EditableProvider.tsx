import type { ReactNode } from 'react';

/** Holds the place of the editing state of lists, which is still to come. */
export function EditableProvider({ children }: { children: ReactNode }) {
  return children;
}
