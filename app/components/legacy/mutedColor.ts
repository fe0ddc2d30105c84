import { OPACITIES } from 'mobile-ui/legacy/OPACITIES';
import { transformColor } from 'mobile-ui/legacy/transformColor';

/** A faint tint of the colour, for fills. */
export function mutedColor(color: string): string {
  return transformColor(color, undefined, OPACITIES.mutedColor);
}
