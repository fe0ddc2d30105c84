import { useListenCompleteSessionRating } from 'app/components/session-rating/useListenCompleteSessionRating';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import { useOnReturn } from 'app/navigation/useOnReturn';
import { useMySessionsThunks } from 'app/store/appointments/useMySessionsThunks';
import { useLayoutEffect } from 'react';

/** Loads the sessions before the first paint, and again after a rating or a stay elsewhere. */
export function useMySessionsStart(): void {
  const { getAppointments, refresh } = useMySessionsThunks();
  useLayoutEffect(() => {
    void getAppointments();
  }, [getAppointments]);
  useListenCompleteSessionRating(refresh);
  useAppFocusEffect(refresh);

  // The screen stays mounted while a session is booked or paid on another, and would go on asking for that payment.
  useOnReturn(refresh);
}
