import { processColor } from 'react-native';

/** The same colour at alpha 0. A fade to "transparent" would pass through grey, since that is a black. */
export function toTransparent(color: string): string {
  const argb = Number(processColor(color));
  return `rgba(${(argb >> 16) & 255}, ${(argb >> 8) & 255}, ${argb & 255}, 0)`;
}
