import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const omviScreens = {
  OmviMainStack: () => comingSoonScreen('OMVI'),
};
