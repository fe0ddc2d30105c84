/*
 * Picks one component's part of the theme for the given colour mode.
 */
import type { ColorMode } from 'mobile-ui/types';
import { baseDarkTheme } from './themes/baseDarkTheme';
import { baseTheme, type CorvelTheme } from './themes/baseTheme';
import { layered } from './themes/layered';

/**
 * Built once when the module loads, so a render costs no more than a lookup.
 */
const themes = { light: baseTheme, dark: layered(baseTheme, baseDarkTheme) };

export function useComponentTheme<Component extends keyof CorvelTheme>(
  component: Component,
  mode: ColorMode,
): CorvelTheme[Component] {
  return themes[mode][component];
}
