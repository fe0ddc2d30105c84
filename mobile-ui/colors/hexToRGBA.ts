import { hexChannels } from './hexChannels';

export function hexToRGBA(hex: string, alpha = 1): string {
  return `rgba(${hexChannels(hex).join(', ')}, ${alpha})`;
}
