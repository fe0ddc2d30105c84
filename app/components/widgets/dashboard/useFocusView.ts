import { useIsFocused } from '@react-navigation/native';
import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import type { Tracker } from 'app/analytics/createActionTracker';
import { useEffect, useEffectEvent } from 'react';

/**
 * Sends a widget's view event whenever its screen comes to the front, and when it is first drawn there.
 * With `resendOnChange` it goes again when a value of the payload changes meanwhile.
 */
export function useFocusView(tracker: Tracker, payload?: EventParams, { resendOnChange = false } = {}): void {
  const isFocused = useIsFocused();
  const watchedValues = resendOnChange ? JSON.stringify(payload) : undefined;
  const send = useEffectEvent(() => tracker(payload));

  useEffect(() => {
    if (isFocused) send();
  }, [isFocused, watchedValues]);
}
