/*
 * Turns the margin and padding shorthands into a style object, reading token names from
 * `baseTokens.spacing`.
 */
import { baseTokens } from './baseTokens';

type Spacing = keyof typeof baseTokens.spacing | number;

/** Shorthands for margin and padding: a spacing token's name, or points. */
export interface ISpacingProps {
  m?: Spacing;
  mt?: Spacing;
  mb?: Spacing;
  p?: Spacing;
}

export function spacingStyle({ m, mt, mb, p }: ISpacingProps): Record<string, number> {
  const style: Record<string, number> = {};
  for (const [name, spacing] of Object.entries({ margin: m, marginTop: mt, marginBottom: mb, padding: p })) {
    // Absent shorthands get no key, so they cannot override another style, while 0 is kept: `{ m:
    // 'nano', mt: 0 }` gives `{ margin: 8, marginTop: 0 }`.
    if (spacing !== undefined) style[name] = typeof spacing === 'number' ? spacing : baseTokens.spacing[spacing];
  }
  return style;
}
