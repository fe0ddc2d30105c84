import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { ChatActionCreator } from './ChatActionCreator';
import { ChatActions } from './ChatActions';

export interface ChatState {
  /** The user as the chat service knows them, and the server's proof of it. */
  data: {
    chatUser: { id: string; name: string; email: string; role: string; locale: string };
    signature: string;
  } | null;
  /** True until the first answer to a request for the signature. */
  isLoading: boolean;
  error?: boolean;
  unreadMessages: { count: number; loading: boolean; error?: boolean };
}

const initialState: ChatState = { data: null, isLoading: true, unreadMessages: { count: 0, loading: false } };

export const chatRootReducer = createReducer<ChatState, ActionOf<typeof ChatActionCreator>>(initialState, {
  [ChatActions.CLEAN_CHAT]: () => initialState,
});
