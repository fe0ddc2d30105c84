import type { ChatUser } from 'app/services/chat/ChatUser';
import { ChatActions } from './ChatActions';

// The failures carry no error, or each failed count in the background would raise the app's error banner.
export const ChatActionCreator = {
  setChatUser: (signature: string | undefined, chatUser: ChatUser) => ({
    type: ChatActions.SET_CHAT_USER,
    payload: { chatUser, signature },
  }),
  request: () => ({ type: ChatActions.REQUEST_CHAT_SIGNATURE }),
  failure: () => ({ type: ChatActions.FAILURE_CHAT_SIGNATURE }),
  requestUnreadMessages: () => ({ type: ChatActions.REQUEST_UNREAD_MESSAGES }),
  failureUnreadMessages: () => ({ type: ChatActions.FAILURE_UNREAD_MESSAGES }),
  successUnreadMessages: (unreadMessages: number) => ({
    type: ChatActions.SUCCESS_UNREAD_MESSAGES,
    payload: { unreadMessages },
  }),
  cleanUnreadMessages: () => ({ type: ChatActions.CLEAN_UNREAD_MESSAGES }),
  cleanChat: () => ({ type: ChatActions.CLEAN_CHAT }),
};
