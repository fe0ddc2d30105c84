import { unit } from 'mobile-ui/grid/unit';
import { ButtonRadiusVariants } from './ButtonRadiusVariants';

export const buttonRadiusSizes = {
  [ButtonRadiusVariants.Circle]: unit(4),
  [ButtonRadiusVariants.Rounded]: unit(3),
  [ButtonRadiusVariants.Rectangle]: unit(2),
  [ButtonRadiusVariants.Square]: unit(1),
};
