import type { ColorMode } from 'mobile-ui/types';

export function oppositeMode(mode: ColorMode): ColorMode {
  return mode === 'light' ? 'dark' : 'light';
}
