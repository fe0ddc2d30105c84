/**
 * Names the common icon sizes; an icon without a size gets 12.
 */
export enum IconSizeType {
  TextLike = 12,
  Nav = 18,
  Big = 27,
  JourneyIcon = 16,
}
