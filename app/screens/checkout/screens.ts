import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const checkoutScreens = {
  CheckoutStack: () => comingSoonScreen('CHECKOUT'),
};
