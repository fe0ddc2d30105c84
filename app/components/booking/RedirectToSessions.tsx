import { useWhenInFront } from 'app/navigation/whenInFront';
import { useEffect, useEffectEvent } from 'react';
import { leaveToSessions } from './leaveToSessions';

/** Replaces a screen whose link names no session or purchase to show: leads to the user's sessions. */
export function RedirectToSessions() {
  const whenInFront = useWhenInFront();
  const leave = useEffectEvent(() => whenInFront(leaveToSessions));
  useEffect(() => {
    // The navigation service doesn't know a stack yet that has only just opened.
    const timer = setTimeout(() => leave());
    return () => clearTimeout(timer);
  }, []);
  return null;
}
