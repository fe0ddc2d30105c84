/*
 * Holds the fixed numbers from which column widths and spacings are worked out.
 */
import type { IDeviceTypes } from 'mobile-ui/types';

export const BASE_GRID_UNIT = 8;

/**
 * Gutters also lie at both window edges, so 4 columns have 5: a width of 360 leaves 280 points for
 * the columns.
 */
export const grid = {
  Handset: { deviceType: 'Handset', columns: 4, gutter: 16 },
  Tablet: { deviceType: 'Tablet', columns: 8, gutter: 16 },
  Tv: { deviceType: 'Tv', columns: 12, gutter: 16 },
  Desktop: { deviceType: 'Desktop', columns: 12, gutter: 16 },
  unknown: { deviceType: 'unknown', columns: 8, gutter: 16 },
} as const;

/** The widest window of each device type, in points. */
export const defaultGridBreakpoints: Record<IDeviceTypes, number> = {
  Handset: 668,
  Tablet: 992,
  Tv: 1080,
  Desktop: 1120,
  unknown: 0,
};
