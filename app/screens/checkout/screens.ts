import { CheckoutStack } from './CheckoutStack';

export const checkoutScreens = {
  CheckoutStack: () => CheckoutStack,
};
