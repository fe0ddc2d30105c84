import { guidedJourneyApi } from 'app/services/journeys/guidedJourneyApi';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppThunk } from 'app/store/AppThunk';
import { MyJourneyCreator } from './MyJourneyCreator';

interface Callbacks {
  onSuccess?: (canAnswer?: boolean) => void;
  /** Without it, a failure rejects the thunk's promise. */
  onError?: (error: unknown) => void;
  onFinally?: () => void;
}

/** Asks whether the user may answer the coordinated-care screening, and keeps the answer. */
export const getIsCanAnswerCoordinatedCareThunk =
  ({ onSuccess, onError, onFinally }: Callbacks = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSameUser = watchSessionUser();
    try {
      const canAnswer = (await guidedJourneyApi.getGuidedJourneyCanAnswerSurvey())?.canAnswer;
      // The flag is asked for once in a session: the next person must not inherit it.
      if (isSameUser()) {
        dispatch(
          MyJourneyCreator.canAnswerCoordinatedCareJourney({ isCanAnswerCoordinatedCareJourney: Boolean(canAnswer) }),
        );
      }
      onSuccess?.(canAnswer);
    } catch (error) {
      if (!onError) throw error;
      onError(error);
    } finally {
      onFinally?.();
    }
  };
