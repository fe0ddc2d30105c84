import type { ColorMode } from 'mobile-ui/types';

/** A system without a preference counts as light. */
export function toColorMode(scheme?: string | null): ColorMode {
  return scheme === 'dark' ? 'dark' : 'light';
}
