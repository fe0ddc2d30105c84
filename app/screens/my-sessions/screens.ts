import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const mySessionsScreens = {
  TabStackMySessions: () => comingSoonScreen('MY_SESSIONS'),
};
