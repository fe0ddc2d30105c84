import { ResponsiveScreen } from 'mobile-ui/types';
import { useResponsiveScreenSize } from './useResponsiveScreenSize';

export function useMediumOrLargeScreen(): boolean {
  return useResponsiveScreenSize(ResponsiveScreen.Medium | ResponsiveScreen.Large);
}
