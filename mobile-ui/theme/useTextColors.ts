import type { ITextColorsSet } from 'mobile-ui/types';
import { useTheme } from './useTheme';

export function useTextColors(): ITextColorsSet {
  return useTheme().textColors;
}
