import type { ColorSchemeKey } from './ColorSchemeKey';
import {
  BLACK_COLOR_BATCH,
  DANGER_COLOR_BATCH,
  PRIMARY_COLOR_BATCH,
  SUCCESS_COLOR_BATCH,
  WHITE_COLOR_BATCH,
} from './colorBatches';
import { type ColorBatch, makeColorBatch } from './makeColorBatch';
import { OPACITIES } from './OPACITIES';

const purple = makeColorBatch([PRIMARY_COLOR_BATCH.values[3]]);
const paleBorder = makeColorBatch(['#CCDFEE']);
const mutedBorder = (batch: ColorBatch) => makeColorBatch([batch.transformValue(undefined, OPACITIES.mutedBorders)]);

function scheme(fill: ColorBatch, darkBorder: ColorBatch, surfaceElements: ColorBatch = WHITE_COLOR_BATCH) {
  return {
    fill,
    shadow: BLACK_COLOR_BATCH,
    glow: WHITE_COLOR_BATCH,
    text: BLACK_COLOR_BATCH,
    darkBorder,
    /** The colour in which the elements of each key are drawn on this fill. */
    elements: {
      Surface: { main: surfaceElements },
      Primary: { main: purple },
      Success: { main: SUCCESS_COLOR_BATCH },
      Danger: { main: DANGER_COLOR_BATCH },
    },
  };
}

/** The colour schemes of older screens. New code reads `Color`. */
export const DEFAULT_THEME = {
  Surface: scheme(WHITE_COLOR_BATCH, paleBorder, BLACK_COLOR_BATCH),
  Primary: scheme(purple, paleBorder),
  Success: scheme(SUCCESS_COLOR_BATCH, mutedBorder(SUCCESS_COLOR_BATCH)),
  Danger: scheme(DANGER_COLOR_BATCH, mutedBorder(DANGER_COLOR_BATCH)),
} satisfies Record<ColorSchemeKey, unknown>;
