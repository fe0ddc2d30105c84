import { Dimensions } from 'react-native';

/** A card's width over its height. */
export const LIBRARY_CARD_RATIO = 168 / 241;

// The app is locked to portrait, so the width is read once.
export const SECTION_COLS_COUNT = Dimensions.get('window').width > 425 ? 3 : 2;
export const SECTION_COLS_WIDTH = SECTION_COLS_COUNT === 3 ? '33%' : '50%';

/** Around each card of a grid, on every side. */
export const CELL_PADDING = 6;
