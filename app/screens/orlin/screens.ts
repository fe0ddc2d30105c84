import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const orlinScreens = {
  OrlinStack: () => comingSoonScreen('ORLIN'),
};
