import { useTheme } from 'mobile-ui/theme/useTheme';
import type { ColorTheme } from './Color';

export function useColor(): ColorTheme;
export function useColor<Name extends keyof ColorTheme>(name: Name): ColorTheme[Name];
export function useColor<Name extends keyof ColorTheme, Shade extends keyof ColorTheme[Name]>(
  name: Name,
  shade: Shade,
): ColorTheme[Name][Shade];
export function useColor<Name extends keyof ColorTheme>(name?: Name, shade?: keyof ColorTheme[Name]) {
  const { colors } = useTheme();
  if (name === undefined) return colors;
  return shade === undefined ? colors[name] : colors[name][shade];
}
