export enum ButtonVariant {
  Default = 'd',
  DefaultDimmed = 'dd',
  FullyColored = 'f',
  InDarkBackground = 'w',
  JustText = 'jt',
}
