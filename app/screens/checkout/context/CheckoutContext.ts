import type {
  Cart,
  CartAppointment,
  CartPaymentMethod,
  CartPlan,
  CartProduct,
  CartVoucher,
} from 'app/services/checkout/Cart';
import type { Professional } from 'app/services/professionals/Professional';
import { createContext } from 'react';
import type { createCartOperations } from './createCartOperations';

type CartFields = Partial<Omit<Cart, 'products' | 'vouchers'>>;

export interface CheckoutContextValue extends CartFields, ReturnType<typeof createCartOperations> {
  professional?: Professional;
  /** Set when the session is a professional's invitation. */
  invite?: string;
  appointment?: CartAppointment;
  plan?: CartPlan;
  /** Only the visible ones. */
  products: CartProduct[];
  vouchers: CartVoucher[];
  currentPaymentMethod?: CartPaymentMethod;
  /** A plan pays, so there is no method to choose. */
  noShowPaymentOption: boolean;
  voucherError?: string;
  isCartLoaded: boolean;
  isLoading: boolean;
  isMissingBillingData: boolean;
}

export const CheckoutContext = createContext<CheckoutContextValue | undefined>(undefined);
