import { SOSPlaceholder } from './SOSPlaceholder';

export const sosScreens = {
  SOSStack: () => SOSPlaceholder,
};
