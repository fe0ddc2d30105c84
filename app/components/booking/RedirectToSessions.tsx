import { useWhenInFront } from 'app/navigation/whenInFront';
import { useEffect, useEffectEvent } from 'react';
import { leaveToSessions } from './leaveToSessions';

/** Stands for a screen that a link has opened without the session or the purchase that it is about. */
export function RedirectToSessions() {
  const whenInFront = useWhenInFront();
  const leave = useEffectEvent(() => whenInFront(leaveToSessions));
  useEffect(() => {
    // The stack that has just opened is not yet known to the navigation service.
    const timer = setTimeout(() => leave());
    return () => clearTimeout(timer);
  }, []);
  return null;
}
