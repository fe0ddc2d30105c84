import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';

export const cardLook = {
  borderRadius: unit(1),
  backgroundColor: Color.White,
  boxShadow: `0 1px 6px ${Color.withOpacity(0.1, 'Grays', 1100)}`,
};
