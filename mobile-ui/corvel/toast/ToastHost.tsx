import { useLateModule } from 'app/hooks/useLateModule';
import { useEffect, useSyncExternalStore } from 'react';
import { toasts } from './toasts';

/** Fetches the toasts' view, with the themes and glyphs that it needs, when the first toast is presented. */
export function ToastHost() {
  const shown = useSyncExternalStore(toasts.subscribe, toasts.getInSight);
  const hasToasts = shown.length > 0;
  const ToastStack = useLateModule((modules) => modules.toastStack().ToastStack, hasToasts ? 'now' : 'not-yet');

  useEffect(() => toasts.clear, []);

  return ToastStack && hasToasts ? <ToastStack shown={shown} /> : null;
}
