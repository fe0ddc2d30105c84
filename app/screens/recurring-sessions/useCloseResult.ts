import { leaveToSessions } from 'app/components/booking/leaveToSessions';
import { currentRoute } from 'app/navigation/currentRoute';
import { RecurringSessionsRoutes } from 'app/navigation/routes/recurring-sessions';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { RecurrenceActionCreator } from 'app/store/recurrence/RecurrenceActionCreator';

const CLEAR_DELAY_MS = 2000;

/** Leads from the result of a creation to the user's sessions. Clears the slice once nothing shows it any more. */
export function useCloseResult(track: () => void): () => void {
  const dispatch = useAppDispatch();
  return () => {
    track();
    leaveToSessions();
    setTimeout(() => {
      // The person may have opened the list meanwhile. Without the slice's data it would say that there are no series.
      if (currentRoute.get() !== RecurringSessionsRoutes.Listing) dispatch(RecurrenceActionCreator.clear());
    }, CLEAR_DELAY_MS);
  };
}
