import { TabStackMySessions } from './TabStackMySessions';

export const mySessionsScreens = {
  TabStackMySessions: () => TabStackMySessions,
};
