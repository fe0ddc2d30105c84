import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import type { Tracker } from 'app/analytics/createActionTracker';
import { useEffect, useEffectEvent } from 'react';
import { useHasBeenInFront } from './useHasBeenInFront';

/**
 * Sends a widget's view event when it is first shown, and again when `watched` changes: by default, any value of the
 * payload. Unlike `useFocusView`, a return to the home sends nothing.
 */
export function useShownView(tracker: Tracker | undefined, payload: EventParams, watched = JSON.stringify(payload)) {
  const isDue = useHasBeenInFront() && tracker !== undefined;
  const send = useEffectEvent(() => tracker?.(payload));

  useEffect(() => {
    if (isDue) send();
  }, [isDue, watched]);
}
