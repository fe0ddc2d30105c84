export enum ButtonRadiusVariants {
  Circle = 'circle',
  Rounded = 'rounded',
  Square = 'square',
  Rectangle = 'rectangle',
}
