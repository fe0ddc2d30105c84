import { hexToRGBA } from 'mobile-ui/colors/hexToRGBA';
import { SurfaceColors } from 'mobile-ui/colors/SurfaceColors';
import { CTA_COLOR } from 'mobile-ui/legacy/legacyPalette';

// The home shares both, and must not load the profile screen for them.
export const HEADER_COLOR = CTA_COLOR;
export const BG_DARK_COLOR = hexToRGBA(SurfaceColors.Aubergine, 0.16);
