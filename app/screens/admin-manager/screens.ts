import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const adminManagerScreens = {
  AdminManagerStack: () => comingSoonScreen('ADMIN_MANAGER'),
};
