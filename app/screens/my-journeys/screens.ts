import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const myJourneysScreens = {
  JourneysMainStack: () => comingSoonScreen('JOURNEYS'),
};
