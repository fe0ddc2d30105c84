import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { LOG_OUT_CLEANUP_SUCCESS, type SignedOut } from 'app/store/signedOut';
import type { ContextFlowActionCreators } from './ContextFlowActionCreators';

/** The conversation with the bot. */
export interface ContextFlowState {
  /** The messages, oldest first. */
  data?: unknown[];
  /** A reply is being sent, or the log is being cleared. */
  isLoading: boolean;
  sendingReply: { inputReceived: unknown } | null;
  error?: unknown;
  isFetchingHistory: boolean;
  isPingingBack: boolean;
}

type Handled = ActionOf<typeof ContextFlowActionCreators> | SignedOut;

const initialState: ContextFlowState = {
  isLoading: false,
  sendingReply: null,
  isFetchingHistory: false,
  isPingingBack: false,
};

export const contextFlowReducer = createReducer<ContextFlowState, Handled>(initialState, {
  CLEAR_MESSAGE_LOG_REQUEST: (state) => ({ ...state, isLoading: true }),
  CLEAR_MESSAGE_LOG_SUCCESS: () => initialState,
  CLEAR_MESSAGE_LOG_FAILURE: (state, { error }) => ({ ...state, sendingReply: null, isLoading: false, error }),
  [LOG_OUT_CLEANUP_SUCCESS]: () => initialState,
});
