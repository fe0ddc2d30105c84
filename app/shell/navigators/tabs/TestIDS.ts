export const TestIDS = {
  Icon: 'BottomBarItem.Icon',
  Picture: 'BottomBarItem.Picture',
  Label: 'BottomBarItem.Label',
  Dot: 'BottomBarItem.DotIndicator',
} as const;
