import { Color } from 'mobile-ui/colors/Color';
import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import { unit } from 'mobile-ui/grid/unit';

export const cardLook = {
  borderRadius: unit(1),
  backgroundColor: Color.White,
  boxShadow: `0 1px 6px ${Color.withOpacity(0.1, 'Grays', 1100)}`,
};

const { brand } = baseTokens.color;

export const selectableCardLook = {
  ...cardLook,
  minHeight: 78,
  padding: unit(2),
  borderWidth: 1,
  borderColor: 'transparent',
};
export const selectedCardLook = { borderColor: brand.pure, backgroundColor: brand[100] };
