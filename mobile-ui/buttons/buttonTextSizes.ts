import { ButtonSizes } from './ButtonSizes';

export const buttonTextSizes = {
  [ButtonSizes.S]: 14,
  [ButtonSizes.M]: 14,
  [ButtonSizes.L]: 16,
};
