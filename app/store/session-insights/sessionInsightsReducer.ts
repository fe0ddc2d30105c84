import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import { SessionInsightsActions as Types } from './SessionInsightsActions';

export interface SessionInsightsState {
  rating: number;
  /** The latest appointment. */
  data?: unknown;
  error?: unknown;
  isLoading: boolean;
}

type SessionInsightsAction = {
  [Name in keyof typeof Types]: { type: (typeof Types)[Name]; payload?: Partial<SessionInsightsState> };
}[keyof typeof Types];

const initialState: SessionInsightsState = { rating: 0, isLoading: false };

const start = (state: SessionInsightsState) => ({ ...state, isLoading: true });

const end = (state: SessionInsightsState, { payload }: SessionInsightsAction) => ({
  ...state,
  error: undefined,
  ...payload,
  isLoading: false,
});

export const sessionInsightsReducer = createReducer<SessionInsightsState, SessionInsightsAction | SessionUserChanged>(
  initialState,
  {
    [Types.FIND_LATEST_APPOINTMENT_DATA_REQUEST]: start,
    [Types.FIND_LATEST_APPOINTMENT_DATA_SUCCESS]: end,
    [Types.FIND_LATEST_APPOINTMENT_DATA_FAILURE]: (state, action) => ({ ...end(state, action), data: undefined }),
    [Types.SEND_PROFESSIONAL_RATING_REQUEST]: start,
    [Types.SEND_PROFESSIONAL_RATING_SUCCESS]: end,
    [Types.SEND_PROFESSIONAL_RATING_FAILURE]: end,
    [Types.SET_PROFESSIONAL_RATING]: (state, { payload }) => ({ ...state, ...payload }),
    [SESSION_USER_CHANGED]: () => initialState,
  },
);
