import type { ChatUser } from 'app/services/chat/ChatUser';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { ChatActionCreator } from './ChatActionCreator';
import { ChatActions } from './ChatActions';

interface ChatState {
  /** The user as the chat service knows them, and the server's proof of it. */
  data: { chatUser: ChatUser; signature?: string } | null;
  /** True until the first answer to a request for the signature. */
  isLoading: boolean;
  error?: boolean;
  unreadMessages: { count: number; loading: boolean; error?: boolean };
}

const initialState: ChatState = { data: null, isLoading: true, unreadMessages: { count: 0, loading: false } };

export const chatRootReducer = createReducer<ChatState, ActionOf<typeof ChatActionCreator>>(initialState, {
  [ChatActions.SET_CHAT_USER]: (state, { payload }) => ({ ...state, data: payload, isLoading: false }),
  [ChatActions.REQUEST_CHAT_SIGNATURE]: (state) => ({ ...state, isLoading: true, error: false }),
  [ChatActions.FAILURE_CHAT_SIGNATURE]: (state) => ({ ...state, isLoading: false, error: true }),
  [ChatActions.REQUEST_UNREAD_MESSAGES]: (state) => ({
    ...state,
    unreadMessages: { ...state.unreadMessages, loading: true },
  }),
  [ChatActions.FAILURE_UNREAD_MESSAGES]: (state) => ({
    ...state,
    unreadMessages: { ...state.unreadMessages, loading: false, error: true },
  }),
  [ChatActions.SUCCESS_UNREAD_MESSAGES]: (state, { payload }) => ({
    ...state,
    unreadMessages: { count: payload.unreadMessages, loading: false },
  }),
  [ChatActions.CLEAN_UNREAD_MESSAGES]: (state) => ({ ...state, unreadMessages: initialState.unreadMessages }),
  [ChatActions.CLEAN_CHAT]: () => initialState,
});
