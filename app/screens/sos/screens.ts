export const sosScreens = {
  SOSStack: () => (require('./SOSPlaceholder') as typeof import('./SOSPlaceholder')).SOSPlaceholder,
};
