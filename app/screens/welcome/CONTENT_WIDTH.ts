/** The width of the welcome's buttons and texts, where the screen has that much room. */
export const CONTENT_WIDTH = 335;
