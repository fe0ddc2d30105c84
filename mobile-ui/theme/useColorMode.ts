import type { ColorMode } from 'mobile-ui/types';
import { useTheme } from './useTheme';

export function useColorMode(): ColorMode {
  return useTheme().mode;
}
