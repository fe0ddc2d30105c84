import {
  type ContextFlowMessage,
  type ContextFlowReply,
  type PendingAnswer,
  textInputTypes,
} from 'app/services/context-flow/ContextFlowMessage';
import { normalizeMessages } from 'app/services/context-flow/normalizeMessages';
import type { Identifier } from 'app/services/Identifier';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { LOG_OUT_CLEANUP_SUCCESS, type SignedOut } from 'app/store/signedOut';
import type { ContextFlowActionCreators } from './ContextFlowActionCreators';

/** The conversation with the bot. */
export interface ContextFlowState {
  /** The messages, oldest first. */
  data?: ContextFlowMessage[];
  /** A reply is being sent, or the log is being cleared. */
  isLoading: boolean;
  sendingReply: PendingAnswer | null;
  /** The latest answer, until the server has it. A password is not kept. */
  undelivered?: { nodeId: Identifier; reply: ContextFlowReply };
  error?: unknown;
  /** Any fetch of the log is under way. */
  isFetchingHistory: boolean;
  /** A fetch that the screen began by itself is under way. */
  isPingingBack: boolean;
}

type Handled = ActionOf<typeof ContextFlowActionCreators> | SignedOut;

const initialState: ContextFlowState = {
  isLoading: false,
  sendingReply: null,
  isFetchingHistory: false,
  isPingingBack: false,
};

const FETCHED = { isFetchingHistory: false, isPingingBack: false };
const ANSWERED = { sendingReply: null, isLoading: false };

function withMessages(state: ContextFlowState, messages: ContextFlowMessage[]): ContextFlowState {
  return { ...state, data: normalizeMessages([...(state.data ?? []), ...messages]), error: undefined };
}

export const contextFlowReducer = createReducer<ContextFlowState, Handled>(initialState, {
  // Messages that have just come may not be in the stored log yet. Of two copies, the stored one is newer.
  FIND_MESSAGE_LOG_CACHE: (state, { payload }) => withMessages({ ...state, data: payload.messages }, state.data ?? []),
  IS_PINGING_BACK: (state) => ({ ...state, isPingingBack: true }),
  FIND_MESSAGE_LOG_REQUEST: (state) => ({ ...state, isFetchingHistory: true }),
  FIND_MESSAGE_LOG_SUCCESS: (state, { payload }) => ({ ...withMessages(state, payload.data.messages), ...FETCHED }),
  FIND_MESSAGE_LOG_FAILURE: (state, { error }) => ({ ...state, ...FETCHED, isLoading: false, error }),
  REPLY_TO_MESSAGE_REQUEST: (state, { payload }) => ({
    ...state,
    isLoading: true,
    sendingReply: { inputReceived: payload.reply },
    undelivered: payload.reply.type === textInputTypes.PASSWORD ? undefined : payload,
  }),
  REPLY_TO_MESSAGE_SUCCESS: (state, { payload }) => ({
    ...withMessages(state, payload.data.messages),
    ...ANSWERED,
    undelivered: undefined,
  }),
  REPLY_TO_MESSAGE_FAILURE: (state, { error }) => ({ ...state, ...ANSWERED, error }),
  CLEAR_MESSAGE_LOG_REQUEST: (state) => ({ ...state, isLoading: true }),
  CLEAR_MESSAGE_LOG_SUCCESS: () => initialState,
  CLEAR_MESSAGE_LOG_FAILURE: (state, { error }) => ({ ...state, ...ANSWERED, error }),
  [LOG_OUT_CLEANUP_SUCCESS]: () => initialState,
});
