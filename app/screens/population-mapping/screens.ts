import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const populationMappingScreens = {
  PopulationMappingMainStack: () => comingSoonScreen('CHECK_UP'),
};
