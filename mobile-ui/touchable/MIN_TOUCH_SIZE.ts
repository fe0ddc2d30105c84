/** The least width and height of anything that a thumb must hit, in points. */
export const MIN_TOUCH_SIZE = 44;
