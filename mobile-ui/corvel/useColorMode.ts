/*
 * Reads the colour mode from context, taking light where no mode is provided, and returns the
 * opposite one when `inverted` is set.
 */
import { oppositeMode } from 'mobile-ui/theme/oppositeMode';
import type { ColorMode } from 'mobile-ui/types';
import { useContext } from 'react';
import { CorvelModeContext } from './CorvelModeContext';

export function useColorMode(inverted?: boolean): ColorMode {
  const mode = useContext(CorvelModeContext) ?? 'light';
  return inverted ? oppositeMode(mode) : mode;
}
