import { actionTypes } from 'app/store/actionTypes';

export const ChatActions = actionTypes(
  [
    'SET_CHAT_USER',
    'REQUEST_CHAT_SIGNATURE',
    'FAILURE_CHAT_SIGNATURE',
    'REQUEST_UNREAD_MESSAGES',
    'FAILURE_UNREAD_MESSAGES',
    'SUCCESS_UNREAD_MESSAGES',
    'CLEAN_UNREAD_MESSAGES',
    'CLEAN_CHAT',
  ],
  'ChatActions::',
);
