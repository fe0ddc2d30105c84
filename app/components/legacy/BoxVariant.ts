export enum BoxVariant {
  FullyColored = 'f',
  Default = 'd',
}
