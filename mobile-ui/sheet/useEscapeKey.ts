import { useLatest } from 'app/hooks/useLatest';
import { useEffect } from 'react';

const listeners = new Set<(event: KeyboardEvent) => void>();

/** Answers the browser's Escape key while enabled. Only the listener that was enabled last gets it. */
export function useEscapeKey(onEscape: () => unknown, isEnabled = true): void {
  const latestOnEscape = useLatest(onEscape);

  useEffect(() => {
    if (!isEnabled) return;
    function onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
      if ([...listeners].at(-1) !== onKeyDown) return;
      event.preventDefault();
      latestOnEscape.current();
    }
    listeners.add(onKeyDown);
    // Capturing, because text inputs keep their key events to themselves.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      listeners.delete(onKeyDown);
      document.removeEventListener('keydown', onKeyDown, true);
    };
  }, [isEnabled, latestOnEscape]);
}
