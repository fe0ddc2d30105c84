import { SOSStack } from './SOSStack';

export const sosScreens = {
  SOSStack: () => SOSStack,
};
