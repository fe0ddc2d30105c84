import type { Appointment } from 'app/services/appointments/Appointment';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import type { PixQrCode } from './PaymentIntentResult';
import type { PaymentMethodTypes } from './PaymentOptions';

/**
 * The server's cart, kept as it came: fields that are not named here go back unchanged with every change.
 * All amounts are the server's; the app never adds any.
 */
export interface Cart {
  id: string;
  /** In either case. */
  currency?: string;
  country?: string;
  finalized?: boolean;
  /** The session can be paid through the user's plan alone. */
  onlyWithSub?: boolean;
  items: CartItems;
  summary?: CartSummary;
  paymentMethods?: CartPaymentMethod[];
  /** Plans that are offered together with the session. */
  products?: CartOptionList<CartProduct>;
  vouchers?: CartOptionList<CartVoucher>;
  suggestedContent?: CartSuggestedContent;
  /** Never sent back. */
  billingData?: object;
  /** Never sent by the server: the app sets it on the finalized cart of a Pix payment. */
  nextAction?: CartNextAction;
  /** Never sent by the server: the app sets it on a finalized cart whose money has arrived, by whatever method. */
  isPaid?: boolean;
}

export interface CartItems {
  appointment?: CartAppointment;
  plan?: CartPlan;
}

export type CartAppointment = Appointment & { createdAt: string; price: number; professional: Professional };

export interface CartPlan {
  id: Identifier;
  name?: string;
  price?: number;
  imageUrl?: string;
  period?: { period: string };
  /** The sessions that it includes. */
  credits?: number;
  creditsLifetimeDays?: number;
}

export interface CartSummary {
  /** 0 or less means that there is nothing to pay. */
  totalClientCharge?: { value: number };
  totalCost?: { label?: string };
  discounts?: { label: string; value: number }[];
  clientSecret?: string;
  clientPaymentIntent?: string;
}

export interface CartPaymentMethod {
  /** One of `PaymentOptions`, or a kind that the app does not offer. */
  type: string;
  title: string;
  /** PayPal and bank transfer: the sentence before `evidenceEmail`. */
  label?: string;
  visible?: boolean;
  orderBy?: number;
  selected?: boolean;
  /** Where the proof of a payment made outside the app is sent. */
  evidenceEmail?: string;
  /** Bank transfer: the account to pay into. */
  details?: { label: string; text: string }[];
  cards?: CartCard[];
}

export interface CartCard {
  /** The processor's id of the card, or of its token when it has just been typed. */
  id: string;
  last4: string | number;
  name?: string;
  expMonth?: number;
  expYear?: number;
  brand?: string;
  isNew?: boolean;
  /** The user wants it kept for later purchases. */
  save?: boolean;
  selected?: boolean;
}

export interface CartOptionList<Option> {
  visible: boolean;
  data: Option[];
}

export interface CartProduct {
  id: Identifier;
  type?: string;
  title: string;
  label?: string;
  /** What the plan saves. */
  discount?: number;
  currency?: string;
  /** The plan covers the session, so no price is shown. */
  noShowPrice?: boolean;
  visible?: boolean;
  selected?: boolean;
}

export interface CartVoucher {
  /** The code. */
  id: string;
  type: 'voucher';
  title: string;
  currency?: string;
  orderBy?: number;
  visible?: boolean;
  selected?: boolean;
}

/** A plan that is suggested in place of paying the session alone. */
export interface CartSuggestedContent {
  suggestion?: { isSelected?: boolean };
  plan?: CartSuggestedPlan;
}

export interface CartSuggestedPlan extends CartPlan {
  active?: boolean;
  currency?: string;
  /** One text, in which "*" marks each item. */
  definition?: { perks?: string };
  products?: { name: string; suggestable?: boolean; active?: boolean }[];
}

export interface CartNextAction {
  type: typeof PaymentMethodTypes.Pix;
  data: PixQrCode;
}
