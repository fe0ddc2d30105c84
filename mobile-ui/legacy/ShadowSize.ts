export enum ShadowSize {
  M = 1,
  L = 2,
}
