import { JourneysMainStack } from './JourneysMainStack';

export const myJourneysScreens = {
  JourneysMainStack: () => JourneysMainStack,
};
