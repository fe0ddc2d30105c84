import { MyProfileScreen } from './MyProfileScreen';

export const profileScreens = {
  MyProfileScreen: () => MyProfileScreen,
};
