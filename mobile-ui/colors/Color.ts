import type { ColorMode } from 'mobile-ui/types';
import { Appearance } from 'react-native';
import { hexToRGBA } from './hexToRGBA';
import {
  BackgroundColors,
  Bittersweet,
  CyberYellow,
  DarkTurquoise,
  Gradients,
  GrayColors,
  MajorelleBlue,
  SemanticColors,
  Shadows,
  TextColors,
} from './palette';
import { toColorMode } from './toColorMode';

// The themes, the current one and `withOpacity` refer to each other, so they share this file.

function colorsOf(mode: ColorMode) {
  return {
    Majorelle: MajorelleBlue[mode],
    Bittersweet: Bittersweet[mode],
    DarkTurquoise: DarkTurquoise[mode],
    CyberYellow: CyberYellow[mode],
    Semantic: SemanticColors[mode],
    Gradients: Gradients[mode],
    Grays: GrayColors[mode],
    Text: TextColors[mode],
    Background: BackgroundColors[mode],
    Primary: MajorelleBlue[mode][500],
    White: GrayColors[mode][0],
    Border: GrayColors[mode][600],
    Secondary: {
      Bittersweet: Bittersweet[mode][500],
      DarkTurquoise: DarkTurquoise[mode][500],
      CyberYellow: CyberYellow[mode][500],
    },
    Shadows: Shadows[mode],
  };
}

type Colors = ReturnType<typeof colorsOf>;
type HexColorName = Exclude<keyof Colors, 'Gradients' | 'Shadows'>;

export interface ColorTheme extends Colors {
  withOpacity: typeof withOpacity;
  hexToRGBA: typeof hexToRGBA;
}

export function createColorTheme(mode: ColorMode = 'light'): ColorTheme {
  return { ...colorsOf(mode), withOpacity, hexToRGBA };
}

/** A colour of the current theme, see-through: `withOpacity(0.2, 'Majorelle', 100)`. */
export function withOpacity<Name extends HexColorName>(alpha: number, name: Name, shade?: keyof Colors[Name]): string {
  const colors: Colors = Color;
  return hexToRGBA(String(shade === undefined ? colors[name] : colors[name][shade]), alpha);
}

export const DarkThemeColors = createColorTheme('dark');
export const LightThemeColors = createColorTheme('light');

const themeOf = (scheme?: string | null) => (toColorMode(scheme) === 'light' ? LightThemeColors : DarkThemeColors);

/** The current theme. It follows the system's colour scheme. */
export const Color: ColorTheme = { ...themeOf(Appearance.getColorScheme()) };

Appearance.addChangeListener(({ colorScheme }) => {
  Object.assign(Color, themeOf(colorScheme));
});
