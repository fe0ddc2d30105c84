// The swatches and named colours of the older screens. New code reads `Color`.

export const PRIMARY = '#7655E9';
export const WHITE = '#ffffff';
export const BLACK = '#000000';
export const LIGHT_GREY = '#f3f4f8';
export const DARK_GREY = '#666666';

export const COLOR_SWATCH_1 = { GRADIENT: [PRIMARY, 'rgba(118, 85, 233, 0.7)'], ACCENT: '#5D98FF' } as const;
export const COLOR_SWATCH_3 = { GRADIENT: ['#FFC600', '#F39F2D'], ACCENT: '#F3D97D' } as const;
export const COLOR_SWATCH_4 = { GRADIENT: ['#71E096', '#4BBAAF'], ACCENT: '#BCF9D0' } as const;
export const COLOR_SWATCH_6 = { GRADIENT: ['rgba(118, 85, 233, 0.8)', PRIMARY], ACCENT: '#795BE6' } as const;

export const SUCCESS_COLOR_SWATCH = { GRADIENT: ['#00DF1F', '#12CB3B'] } as const;
export const WARNING_COLOR_SWATCH = { GRADIENT: ['#EEB300'] } as const;
export const ERROR_COLOR_SWATCH = { GRADIENT: ['#FF0000'] } as const;

/** The grey ramp: titles, body text, secondary text, disabled, light borders, dividers. */
export const DARKEST_COLOR_SWATCH = {
  GRADIENT: ['#333641', '#4D5C65', '#798D99', '#98AAB3', '#D8E2E7', '#EFF3F5'],
} as const;
export const LIGHTEST_COLOR_SWATCH = { GRADIENT: ['#FFF', '#F8F6F3', '#F1ECE8'] } as const;

export const BORDER_COLOR = DARKEST_COLOR_SWATCH.GRADIENT[5];
export const CTA_COLOR = '#6732D1';
export const BADGE_SHADOW_COLOR = '#1F2937';
