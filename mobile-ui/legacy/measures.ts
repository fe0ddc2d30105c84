export const SPACERS = { pt5: 5, pt8: 8, pt11: 11, pt14: 14, pt16: 16, pt20: 20, pt24: 24, pt31: 31, pt60: 60 };
export const SIZES = {};

const BORDER_WIDTH = 1;
export const BORDER_WIDTHS = { pt1: BORDER_WIDTH };
export const BORDER_RADIUSES = { pt8: 8, pt10: 10, pt15: 15, pt20: 20 };

export const VIEWPORT_X_MARGIN = SPACERS.pt16;
export const VIEWPORT_Y_MARGIN = SPACERS.pt20;
