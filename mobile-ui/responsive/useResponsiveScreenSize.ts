import { ResponsiveScreen } from 'mobile-ui/types';
import { useScreenSize } from './useScreenSize';

const FLAGS = { small: ResponsiveScreen.Small, medium: ResponsiveScreen.Medium, large: ResponsiveScreen.Large };

/** Whether the screen's size is among the `ResponsiveScreen` flags of the mask. */
export function useResponsiveScreenSize(mask: number): boolean {
  return (mask & FLAGS[useScreenSize()]) !== 0;
}
