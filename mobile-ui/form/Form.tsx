import { type ReactNode, useState } from 'react';
import { FormContext, type FormInputRefConformTypes, type IFormContext } from './FormContext';

/** Gives the text inputs inside it a tab order. The indexes may have gaps. */
export function Form({ children }: { children?: ReactNode }) {
  const [fields] = useState(() => new Map<number, FormInputRefConformTypes>());
  const [focusedIndex, setFocusedIndex] = useState<number>();

  function jump(direction: 1 | -1) {
    if (focusedIndex === undefined) return;
    const [nearest] = [...fields]
      .filter(([index]) => (index - focusedIndex) * direction > 0)
      .sort(([a], [b]) => (a - b) * direction);
    nearest?.[1].focus();
  }

  const form: IFormContext = {
    currentFocusedIndex: focusedIndex,
    onRef: (tabIndex, field) => (field ? fields.set(tabIndex, field) : fields.delete(tabIndex)),
    setFocused: setFocusedIndex,
    // The new field may report its focus before the old one reports its blur.
    setBlurred: (tabIndex) => setFocusedIndex((current) => (current === tabIndex ? undefined : current)),
    jumpPrevious: () => jump(-1),
    jumpNext: () => jump(1),
  };

  return <FormContext value={form}>{children}</FormContext>;
}
