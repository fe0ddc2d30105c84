import { OrlinStack } from './OrlinStack';

export const orlinScreens = {
  OrlinStack: () => OrlinStack,
};
