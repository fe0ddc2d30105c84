import { cloneElement, type ReactElement } from 'react';

interface IIconLook {
  color?: string;
  size?: number;
  width?: number;
  height?: number;
  testID?: string;
}

/** A glyph of an icon font, which takes `size`, or a drawing, which takes `width` and `height`. */
export type ActionIcon = ReactElement<IIconLook>;

/** Gives an icon the colour and size of its place. What the icon sets itself is kept. */
export function withIconDefaults(icon: ActionIcon, look: Pick<IIconLook, 'color' | 'size' | 'testID'>): ActionIcon {
  return cloneElement(icon, { ...look, width: look.size, height: look.size, ...icon.props });
}
