import { ChatBoxScreen } from './ChatBoxScreen';
import { ChatConversationList } from './ChatConversationList';

export const chatScreens = {
  ChatConversationList: () => ChatConversationList,
  ChatBoxScreen: () => ChatBoxScreen,
};
