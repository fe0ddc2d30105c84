export const BottomBarItemNames = {
  Home: 'home',
  Chat: 'chat',
  Search: 'search',
  Profile: 'profile',
  Orlin: 'orlin',
} as const;

export type BottomBarItemName = (typeof BottomBarItemNames)[keyof typeof BottomBarItemNames];
