import type { IScreenSizes } from 'mobile-ui/types';
import { useMediaContext } from './useMediaContext';

export function useScreenSize(): IScreenSizes {
  return useMediaContext().screenSize;
}
