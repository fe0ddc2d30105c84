import { ResponsiveScreen } from 'mobile-ui/types';
import { useResponsiveScreenSize } from './useResponsiveScreenSize';

export function useMediumScreen(): boolean {
  return useResponsiveScreenSize(ResponsiveScreen.Medium);
}
