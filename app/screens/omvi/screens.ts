import { OmviMainStack } from './OmviMainStack';

export const omviScreens = {
  OmviMainStack: () => OmviMainStack,
};
