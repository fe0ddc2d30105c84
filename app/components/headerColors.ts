import { hexToRGBA } from 'mobile-ui/colors/hexToRGBA';
import { SurfaceColors } from 'mobile-ui/colors/SurfaceColors';
import { CTA_COLOR } from 'mobile-ui/legacy/legacyPalette';

/** The header's colour on the home and the profile. */
export const HEADER_COLOR = CTA_COLOR;
/** Darkens a tile that lies on the header. */
export const BG_DARK_COLOR = hexToRGBA(SurfaceColors.Aubergine, 0.16);
