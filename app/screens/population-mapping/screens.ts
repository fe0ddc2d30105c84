import { PopulationMappingMainStack } from './PopulationMappingMainStack';

export const populationMappingScreens = {
  PopulationMappingMainStack: () => PopulationMappingMainStack,
};
