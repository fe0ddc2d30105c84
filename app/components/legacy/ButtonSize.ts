/** Heights in points. */
export enum ButtonSize {
  ReallySmall = 30,
  Small = 35,
  Medium = 40,
  Large = 50,
}
