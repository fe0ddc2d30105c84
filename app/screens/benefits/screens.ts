import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const benefitsScreens = {
  MyBenefitsScreen: () => comingSoonScreen('BENEFITS'),
};
