import { InitialReceptionStack } from './InitialReceptionStack';

export const initialReceptionScreens = {
  InitialReceptionStack: () => InitialReceptionStack,
};
