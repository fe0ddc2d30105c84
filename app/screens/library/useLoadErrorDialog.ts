import { useState } from 'react';

/** The props of an `ErrorModal` that tells of a failed load once: closed, it stays away until another load fails. */
export function useLoadErrorDialog(error: unknown, onTryAgain: () => void, onClose?: () => void) {
  const [dismissed, setDismissed] = useState<unknown>();

  function closeAnd(action?: () => void) {
    setDismissed(error);
    action?.();
  }

  return {
    visible: Boolean(error) && error !== dismissed,
    onTryAgain: () => closeAnd(onTryAgain),
    onGoBack: () => closeAnd(onClose),
  };
}
