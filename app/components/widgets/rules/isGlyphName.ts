import { type GlyphName, iconMap } from 'mobile-ui/corvel/icon/iconMap';

/** The server may name an icon that this version of the app lacks. */
export const isGlyphName = (name: unknown): name is GlyphName =>
  typeof name === 'string' && Object.hasOwn(iconMap, name);
