import type { GlyphName } from 'mobile-ui/corvel/icon/iconMap';
import type { FontWeight } from 'mobile-ui/typography/fontFace';
import type { Layer } from './layered';
import type { IconSize, TextSize } from './typographyThemes';

export type ButtonVariant = 'solid' | 'outline' | 'ghost';
export type ButtonState = 'normal' | 'active' | 'focus' | 'loading' | 'disabled';

export interface IButtonLook {
  backgroundColor: string;
  color: string;
  opacity: number;
  width?: number;
  height?: number;
  padding?: { horizontal: number; vertical: number; top?: number };
  border: { color: string; width: number; radius: number };
  icon: { name: GlyphName; size: IconSize; color: string; margin?: { left?: number; top?: number } };
  text?: { textSize: TextSize; fontWeight: FontWeight; color: string };
  spinner: { size: 'small'; color?: string; margin?: { left: number } };
}

export type ButtonLayers = Partial<Record<ButtonState | 'base', Layer<IButtonLook>>>;

/** Everything is a layer over `variants.base.base`. */
export interface IButtonTheme<Size extends string> {
  variants: { base: ButtonLayers & { base: IButtonLook } } & Record<ButtonVariant, ButtonLayers>;
  sizes: Record<Size, Layer<IButtonLook>>;
}
