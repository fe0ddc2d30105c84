import { type ColorTheme, DarkThemeColors, LightThemeColors } from 'mobile-ui/colors/Color';
import type { ColorModeSet, ITypographyConfig } from 'mobile-ui/types';
import { fontFamily } from 'mobile-ui/typography/fontFamily';

function byMode(pick: (theme: ColorTheme) => string): ColorModeSet {
  return { light: pick(LightThemeColors), dark: pick(DarkThemeColors) };
}

export const TypographyConfig: ITypographyConfig = {
  family: fontFamily,
  colors: {
    default: byMode((theme) => theme.Text.DarkGray),
    primary: byMode((theme) => theme.Primary),
    secondary: byMode((theme) => theme.Secondary.Bittersweet),
    success: byMode((theme) => theme.Semantic.Success),
    info: byMode((theme) => theme.Semantic.Info),
    warning: byMode((theme) => theme.Semantic.Warning),
    danger: byMode((theme) => theme.Semantic.Danger),
    link: byMode((theme) => theme.Primary),
    disabled: byMode((theme) => theme.Text.SoftGray),
  },
};
