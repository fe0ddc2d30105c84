import { gridCol } from 'mobile-ui/grid/gridCol';
import { unit } from 'mobile-ui/grid/unit';
import { Spacers } from 'mobile-ui/types';
import { ButtonSizes } from './ButtonSizes';

/** The box around the visible button, which fills the box only with `paddingHorizontal: 0`. */
export const buttonSizesStyles = {
  [ButtonSizes.S]: { width: gridCol(2), maxWidth: '100%', minHeight: unit(5), paddingHorizontal: Spacers.L },
  [ButtonSizes.M]: { width: gridCol(3), maxWidth: '100%', minHeight: unit(6), paddingHorizontal: Spacers.L },
  [ButtonSizes.L]: { width: gridCol(4), maxWidth: '100%', minHeight: unit(7), paddingHorizontal: Spacers.XL },
} as const;
