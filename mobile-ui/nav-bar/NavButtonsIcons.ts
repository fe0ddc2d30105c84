export const NavButtonsIcons = {
  Share: 'share',
  Heart: 'heart',
  HeartFill: 'heart-fill',
  Settings: 'settings',
  Close: 'x',
  Tooltip: 'tooltip',
  Back: 'back',
} as const;

export type NavButtonsIcons = (typeof NavButtonsIcons)[keyof typeof NavButtonsIcons];
