export enum ButtonSizes {
  S = 'S',
  M = 'M',
  L = 'L',
}
