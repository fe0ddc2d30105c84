import type { ITypographyConfig } from 'mobile-ui/types';
import { useTheme } from './useTheme';

export function useTypography(): ITypographyConfig {
  return useTheme().typography;
}
