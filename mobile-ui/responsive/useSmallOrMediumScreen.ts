import { ResponsiveScreen } from 'mobile-ui/types';
import { useResponsiveScreenSize } from './useResponsiveScreenSize';

export function useSmallOrMediumScreen(): boolean {
  return useResponsiveScreenSize(ResponsiveScreen.Small | ResponsiveScreen.Medium);
}
