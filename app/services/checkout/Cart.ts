import type { Appointment } from 'app/services/appointments/Appointment';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import type { PixQrCode } from './PaymentIntentResult';
import type { PaymentMethodTypes } from './PaymentOptions';

/**
 * The server's cart, kept as it came: fields that are not named here go back unchanged with every change.
 * All amounts are the server's; the app never adds any.
 * The server may write `null` for an absent field, in the cart and in everything inside it.
 */
export interface Cart {
  id: string;
  /** In upper or lower case. */
  currency?: string | null;
  country?: string | null;
  finalized?: boolean | null;
  /** The session can be paid only through a plan. */
  onlyWithSub?: boolean | null;
  items: CartItems;
  summary?: CartSummary | null;
  paymentMethods?: CartPaymentMethod[] | null;
  /** Plans that are offered together with the session. */
  products?: CartOptionList<CartProduct> | null;
  vouchers?: CartOptionList<CartVoucher> | null;
  suggestedContent?: CartSuggestedContent | null;
  /** Never sent back. */
  billingData?: object | null;
}

/** A finalized cart, with what the app alone knows of its payment. */
export interface Order extends Cart {
  /** The Pix code that is yet to be paid. */
  nextAction?: CartNextAction;
  /** The money has arrived, by whatever method. */
  isPaid?: boolean;
  /** Analytics has heard of it before. */
  isReported?: boolean;
}

export interface CartItems {
  appointment?: CartAppointment | null;
  plan?: CartPlan | null;
}

export type CartAppointment = Appointment & { createdAt: string; price: number; professional: Professional };

export interface CartPlan {
  id: Identifier;
  name?: string | null;
  price?: number | null;
  imageUrl?: string | null;
  period?: { period: string } | null;
  /** The sessions that it includes. */
  credits?: number | null;
  creditsLifetimeDays?: number | null;
}

export interface CartSummary {
  /** 0 or less means that there is nothing to pay. */
  totalClientCharge?: { value?: number | null } | null;
  totalCost?: { label?: string } | null;
  discounts?: { label: string; value: number }[] | null;
  clientSecret?: string | null;
  clientPaymentIntent?: string | null;
}

export interface CartPaymentMethod {
  /** One of `PaymentOptions`, or a kind that the app doesn't know. */
  type: string;
  title: string;
  /** PayPal and bank transfer: the sentence before `evidenceEmail`. */
  label?: string | null;
  visible?: boolean | null;
  orderBy?: number | null;
  selected?: boolean | null;
  /** Where the proof of a payment made outside the app is sent. */
  evidenceEmail?: string | null;
  /** Bank transfer: the account to pay into. */
  details?: { label: string; text: string }[] | null;
  cards?: CartCard[] | null;
}

export interface CartCard {
  /** The processor's id of the card, or of its token when it has just been typed. */
  id: string;
  last4: string | number;
  name?: string | null;
  expMonth?: number | null;
  expYear?: number | null;
  brand?: string | null;
  isNew?: boolean;
  /** The user wants it kept for later purchases. */
  save?: boolean;
  selected?: boolean | null;
}

export interface CartOptionList<Option> {
  visible: boolean;
  data: Option[];
}

export interface CartProduct {
  id: Identifier;
  type?: string | null;
  title: string;
  label?: string | null;
  /** What the plan saves. */
  discount?: number | null;
  currency?: string | null;
  /** The plan covers the session, so no price is shown. */
  noShowPrice?: boolean | null;
  visible?: boolean | null;
  selected?: boolean | null;
}

export interface CartVoucher {
  /** The code. */
  id: string;
  type: 'voucher';
  title: string;
  currency?: string | null;
  orderBy?: number | null;
  visible?: boolean | null;
  selected?: boolean | null;
}

/** A plan that is suggested in place of paying the session alone. */
export interface CartSuggestedContent {
  suggestion?: { isSelected?: boolean } | null;
  plan?: CartSuggestedPlan | null;
}

export interface CartSuggestedPlan extends CartPlan {
  active?: boolean | null;
  currency?: string | null;
  /** One text, in which "*" marks each item. */
  definition?: { perks?: string } | null;
  products?: { name: string; suggestable?: boolean; active?: boolean }[] | null;
}

export interface CartNextAction {
  type: typeof PaymentMethodTypes.Pix;
  data: PixQrCode;
}
