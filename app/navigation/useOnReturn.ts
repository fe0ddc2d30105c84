import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back each time the screen comes to the front again, and not when it is first seen. */
export function useOnReturn(onReturn: () => unknown): void {
  const isFocused = useIsFocused();
  const hasBeenInFront = useRef(false);
  const callBack = useEffectEvent(onReturn);

  useEffect(() => {
    if (!isFocused) return;
    if (hasBeenInFront.current) callBack();
    hasBeenInFront.current = true;
  }, [isFocused]);
}
