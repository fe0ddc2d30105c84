import { LoggerService } from 'app/config/logging/LoggerService';
import { useInterval } from 'app/hooks/useInterval';
import { loadLatePart } from 'app/platform/latePart';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

const AFTER_FIRST_SCREEN_MS = 1500;

/** Fetches the late part a moment after the first screen stands, and keeps trying for as long as it is missing. */
export function useLatePartFetch(isFirstScreenUp: boolean, isReachable: boolean): void {
  const [hasArrived, setHasArrived] = useState(false);

  function fetchLatePart() {
    loadLatePart().then(
      () => setHasArrived(true),
      (error) => LoggerService.debug('The late part is still missing', error),
    );
  }

  const fetchOnPhone = useEffectEvent(fetchLatePart);

  // Phones have the whole app in one bundle: nothing is fetched, but its code too runs only after the first screen.
  useEffect(() => {
    if (Platform.OS === 'web' || !isFirstScreenUp) return;
    const afterFirstScreen = setTimeout(fetchOnPhone);
    return () => clearTimeout(afterFirstScreen);
  }, [isFirstScreenUp]);

  useInterval(fetchLatePart, isFirstScreenUp && isReachable && !hasArrived ? AFTER_FIRST_SCREEN_MS : null);
}
