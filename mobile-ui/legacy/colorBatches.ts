import { makeColorBatch } from './makeColorBatch';

export const WHITE_COLOR_BATCH = makeColorBatch(['#FFFFFF']);
export const SUCCESS_COLOR_BATCH = makeColorBatch(['#21D081']);
export const DANGER_COLOR_BATCH = makeColorBatch(['#BD0141']);
export const BLACK_COLOR_BATCH = makeColorBatch(['#101820', '#63656A', '#BCC7C4', '#E6E2E7']);
/** The fourth is the brand's purple. */
export const PRIMARY_COLOR_BATCH = makeColorBatch([
  '#2E1B46',
  '#3D1152',
  '#592C82',
  '#7655E9',
  '#BAAAF4',
  '#DDD4F9',
  '#6C4EE0',
]);
