import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const chatScreens = {
  ChatConversationList: () => comingSoonScreen('CHAT', { isTab: true }),
  ChatBoxScreen: () => comingSoonScreen('CHAT'),
};
