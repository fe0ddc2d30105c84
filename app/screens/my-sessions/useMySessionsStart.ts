import { useListenCompleteSessionRating } from 'app/components/session-rating/useListenCompleteSessionRating';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import { useMySessionsThunks } from 'app/store/appointments/useMySessionsThunks';
import { useLayoutEffect } from 'react';

/** Loads the sessions before the first paint, and again after a rating or a stay in the background. */
export function useMySessionsStart(): void {
  const { getAppointments, refresh } = useMySessionsThunks();
  useLayoutEffect(() => {
    void getAppointments();
  }, [getAppointments]);
  useListenCompleteSessionRating(refresh);
  useAppFocusEffect(refresh);
}
