import { useLeaveToSessions } from 'app/components/booking/useLeaveToSessions';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { RecurrenceActionCreator } from 'app/store/recurrence/RecurrenceActionCreator';

const CLEAR_DELAY_MS = 2000;

/** From the result of a creation to the user's sessions. The slice is cleared once nothing shows it any more. */
export function useCloseResult(track: () => void): () => void {
  const dispatch = useAppDispatch();
  const leaveToSessions = useLeaveToSessions();
  return () => {
    track();
    leaveToSessions();
    setTimeout(() => dispatch(RecurrenceActionCreator.clear()), CLEAR_DELAY_MS);
  };
}
