import { useFormContext } from 'mobile-ui/form/useFormContext';
import { type RefObject, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import type { TextInput } from 'react-native';

export interface IFormFieldProps {
  /** The field's position in its `Form`. */
  tabindex?: number;
  /** The length of a full field. Nothing is cut off, so that a whole code can be pasted into one box. */
  maxLength?: number;
  jumpToNextOnFill?: boolean;
  jumpToPreviousOnBackSpace?: boolean;
}

/** Joins the surrounding `Form`, if there is one. The field passes its events to what this returns. */
export function useFormField(
  field: RefObject<TextInput | null>,
  value: string,
  { tabindex, maxLength, jumpToNextOnFill, jumpToPreviousOnBackSpace, hide }: IFormFieldProps & { hide?: boolean },
) {
  const form = useFormContext();

  useLayoutEffect(() => {
    if (!form || tabindex === undefined || hide) return;
    form.onRef(tabindex, field.current);
    return () => form.onRef(tabindex, null);
  }, [form, field, tabindex, hide]);

  const jumpWhenFull = useEffectEvent((text: string) => {
    const isFull = text !== '' && text.length === maxLength;
    if (isFull && jumpToNextOnFill && form?.currentFocusedIndex === tabindex) form?.jumpNext();
  });
  useEffect(() => jumpWhenFull(value), [value]);

  return {
    onFocus() {
      if (tabindex !== undefined) form?.setFocused(tabindex);
    },
    onBlur() {
      if (tabindex !== undefined) form?.setBlurred(tabindex);
    },
    onKey(key: string) {
      if (jumpToPreviousOnBackSpace && value === '' && key === 'Backspace') form?.jumpPrevious();
    },
  };
}
