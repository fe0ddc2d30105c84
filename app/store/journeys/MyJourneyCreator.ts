import type { CompletionById, LoadedJourney } from './JourneysState';
import { MyJourneyActions } from './MyJourneyActions';

export const MyJourneyCreator = {
  request: () => ({ type: MyJourneyActions.REQUEST_JOURNEY }),
  success: (payload: LoadedJourney) => ({ type: MyJourneyActions.SUCCESS_REQUEST_JOURNEY, payload }),
  failure: () => ({ type: MyJourneyActions.FAILURE_REQUEST_JOURNEY }),
  refreshing: () => ({ type: MyJourneyActions.REFRESHING_JOURNEY }),
  refreshingSuccess: (payload: LoadedJourney) => ({ type: MyJourneyActions.SUCCESS_REFRESHING_JOURNEY, payload }),
  refreshingFailure: () => ({ type: MyJourneyActions.FAILURE_REFRESHING_JOURNEY }),
  updateDimensionsCompletion: (payload: { completionById: CompletionById; contentId?: number }) => ({
    type: MyJourneyActions.UPDATE_COMPLETION_DIMENSIONS,
    payload,
  }),
  unlockDimensionById: (payload: { dimensionId: number }) => ({
    type: MyJourneyActions.SET_DIMENSION_UNLOCKED,
    payload,
  }),
  canAnswerCoordinatedCareJourney: (payload: { isCanAnswerCoordinatedCareJourney: boolean }) => ({
    type: MyJourneyActions.CAN_ANSWER_COORDINATED_CARE_JOURNEY,
    payload,
  }),
  cleanMyJourneys: () => ({ type: MyJourneyActions.CLEAN_DATA_RESULT }),
  reset: () => ({ type: MyJourneyActions.RESET }),
};
