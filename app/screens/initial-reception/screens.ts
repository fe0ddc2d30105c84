import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const initialReceptionScreens = {
  InitialReceptionStack: () => comingSoonScreen('INITIAL_RECEPTION'),
};
