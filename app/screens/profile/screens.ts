import { ProfilePlaceholder } from './ProfilePlaceholder';

export const profileScreens = {
  MyProfileScreen: () => ProfilePlaceholder,
};
