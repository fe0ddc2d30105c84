import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import { useEffect, useEffectEvent } from 'react';

/** Sends one screen view when a page opens, under a name of its own beside that of its route. */
export function useScreenView(name: string, params: object): void {
  const track = useEffectEvent(() => EventsAnalytics.trackScreenView(name, params));
  useEffect(() => {
    track();
  }, []);
}
