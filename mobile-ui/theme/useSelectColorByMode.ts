import type { ColorModeSet } from 'mobile-ui/types';
import { useColorMode } from './useColorMode';

export function useSelectColorByMode<Value>(colors: ColorModeSet<Value>): Value {
  return colors[useColorMode()];
}
