import { ChatActions } from './ChatActions';

export const ChatActionCreator = {
  cleanChat: () => ({ type: ChatActions.CLEAN_CHAT }),
};
