export const profileScreens = {
  MyProfileScreen: () => (require('./ProfilePlaceholder') as typeof import('./ProfilePlaceholder')).ProfilePlaceholder,
};
