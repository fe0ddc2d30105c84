import type { ButtonState, ButtonVariant, IButtonLook, IButtonTheme } from './IButtonTheme';
import { layered } from './layered';

/** A state wins over a variant, and the variant's own state over the common one. */
export function buttonLook<Size extends string>(
  { variants, sizes }: IButtonTheme<Size>,
  variant: ButtonVariant,
  state: ButtonState,
  size: Size,
): IButtonLook {
  const { base, [variant]: own } = variants;
  return layered<IButtonLook>(base.base, own.base, base[state], own[state], sizes[size]);
}
