/** Of the buttons and texts of the welcome, where the screen has that much room. */
export const CONTENT_WIDTH = 335;
