export type ColorMode = 'light' | 'dark';
export type ColorModeSet<Value = string> = Record<ColorMode, Value>;

export type ITextConfigColorVariation =
  'default' | 'primary' | 'secondary' | 'success' | 'warning' | 'info' | 'danger' | 'link' | 'disabled';
export type ITextConfigColorSet = Record<ITextConfigColorVariation, ColorModeSet>;
export type ITextColorsSet = Record<ITextConfigColorVariation, string>;

export type IFontFamily = string;
export interface ITypographyConfig {
  family: IFontFamily;
  colors: ITextConfigColorSet;
}

export type IScreenSizes = 'small' | 'medium' | 'large';
/** Screen widths in physical pixels. */
export type IResponsiveScreenBreaks = Record<IScreenSizes, number>;
export type IDeviceOrientation = 'portrait' | 'landscape';
export type IDeviceTypes = 'Handset' | 'Tablet' | 'Tv' | 'Desktop' | 'unknown';

export enum Spacers {
  S = 4,
  M = 8,
  L = 12,
  XL = 16,
  XXL = 24,
}

/** Bit flags: combine them with `|`. */
export enum ResponsiveScreen {
  Small = 1,
  Medium = 2,
  Large = 4,
}

/** Bit flags: combine them with `|`. */
export enum ResponsiveDeviceTypes {
  Handset = 1,
  Tablet = 2,
  Tv = 4,
  Desktop = 8,
}

export enum DeviceColorScheme {
  Light = 'light',
  Dark = 'dark',
}
