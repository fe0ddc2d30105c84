import { ButtonRadiusVariants } from 'mobile-ui/buttons/ButtonRadiusVariants';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { unit } from 'mobile-ui/grid/unit';

/** The look of the flow's buttons, filled or outlined. */
export const wideButton = {
  size: ButtonSizes.L,
  variant: ButtonVariants.Dark,
  radiusVariant: ButtonRadiusVariants.Square,
  style: { width: '100%', paddingHorizontal: unit(3) },
  textStyle: { textTransform: 'none', fontSize: 16 },
} as const;
