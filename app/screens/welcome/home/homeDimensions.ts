import type { OsName } from 'app/platform/os';
import { unit } from 'mobile-ui/grid/unit';

export const LOGO_MAX_SIZE_IMAGE = 81;
const PICTURE_HEIGHT = { min: 210, max: 280 };

export function homeDimensions(screenHeight: number, system: OsName) {
  const pictureHeight = Math.min(PICTURE_HEIGHT.max, Math.max(PICTURE_HEIGHT.min, screenHeight * 0.3));
  return {
    /** The logo's height on the open home. */
    SIZE_IMAGE: Math.min(LOGO_MAX_SIZE_IMAGE, Math.round(screenHeight / 15)),
    /** The logo's height on the splash. */
    MAX_SIZE_IMAGE: LOGO_MAX_SIZE_IMAGE,
    INNER_IMAGE_HEIGHT: pictureHeight,
    /** How far below its place the logo stands on the splash. */
    MIDDLE_POSITION_IMAGE: ((PICTURE_HEIGHT.min + pictureHeight + unit(12.5)) / 2) * 1.03,
    /** From the bottom to the spinner. */
    BOTTOM_LOADING: screenHeight / 2 - LOGO_MAX_SIZE_IMAGE - unit(system === 'ios' ? 2 : 4),
  };
}
