import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { useRef } from 'react';
import { showFailureToast } from './showFailureToast';

/** Tells that a press has failed. The next try calls `end` first, or the old failure would stand over its success. */
export function useFailureToast() {
  const id = useRef('');
  return {
    show(text?: string): void {
      id.current = showFailureToast(text);
    },
    end: () => toasts.dismiss(id.current),
  };
}
