import { AdminManagerStack } from './AdminManagerStack';

export const adminManagerScreens = {
  AdminManagerStack: () => AdminManagerStack,
};
