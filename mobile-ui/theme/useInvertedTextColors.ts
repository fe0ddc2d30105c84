import type { ITextColorsSet } from 'mobile-ui/types';
import { useTheme } from './useTheme';

export function useInvertedTextColors(): ITextColorsSet {
  return useTheme().invertedTextColors;
}
