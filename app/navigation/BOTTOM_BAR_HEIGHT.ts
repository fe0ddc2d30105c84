/** The height of the tab bar without the phone's bottom inset. */
export const BOTTOM_BAR_HEIGHT = 61;
