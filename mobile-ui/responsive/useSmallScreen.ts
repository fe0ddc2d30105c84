import { ResponsiveScreen } from 'mobile-ui/types';
import { useResponsiveScreenSize } from './useResponsiveScreenSize';

export function useSmallScreen(): boolean {
  return useResponsiveScreenSize(ResponsiveScreen.Small);
}
