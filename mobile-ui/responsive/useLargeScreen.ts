import { ResponsiveScreen } from 'mobile-ui/types';
import { useResponsiveScreenSize } from './useResponsiveScreenSize';

export function useLargeScreen(): boolean {
  return useResponsiveScreenSize(ResponsiveScreen.Large);
}
