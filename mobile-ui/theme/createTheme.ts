import { type ColorTheme, createColorTheme } from 'mobile-ui/colors/Color';
import type { ColorMode, ITextColorsSet, ITypographyConfig } from 'mobile-ui/types';
import { oppositeMode } from './oppositeMode';

export interface ThemeContextValue {
  mode: ColorMode;
  colors: ColorTheme;
  typography: ITypographyConfig;
  textColors: ITextColorsSet;
  invertedTextColors: ITextColorsSet;
}

export function createTheme(mode: ColorMode, typography: ITypographyConfig): ThemeContextValue {
  return {
    mode,
    colors: createColorTheme(mode),
    typography,
    textColors: textColorsOf(typography, mode),
    invertedTextColors: textColorsOf(typography, oppositeMode(mode)),
  };
}

function textColorsOf({ colors }: ITypographyConfig, mode: ColorMode): ITextColorsSet {
  return Object.fromEntries(
    Object.entries(colors).map(([variation, pair]) => [variation, pair[mode]]),
  ) as ITextColorsSet;
}
