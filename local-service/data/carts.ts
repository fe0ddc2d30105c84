import type { Cart, CartPaymentMethod } from 'app/services/checkout/Cart';

/** What the payer has chosen. Every amount follows from it (`checkout/priceCart.ts`). */
export interface ICartChoices {
  method?: string;
  cardId?: string;
  /** The payer's own subscription that pays for the session. */
  subscriptionId?: string;
  voucherCode?: string;
  takesSuggestedPlan?: boolean;
}

export interface ICartRecord extends ICartChoices {
  id: string;
  userId: string;
  appointmentId?: number;
  planId?: string;
  intent: IIntentRecord;
  /** The intents that changes of the cart have replaced. The payment processor still knows them. */
  formerIntents: IIntentRecord[];
  /** The cart as it was finalized. It does not change after that. */
  finalized?: Cart;
}

/** The processor's side of a cart: one charge at most. */
export interface IIntentRecord {
  id: string;
  secret: string;
  status: 'open' | 'awaits-bank' | 'awaits-pix' | 'processing' | 'succeeded' | 'refunded';
  pixExpiresAt?: Date;
}

export const SUGGESTED_PLAN_ID = 'semanal';

const evidenceEmail = 'comprovantes@exemplo.com.br';

export const PAYMENT_METHODS: CartPaymentMethod[] = [
  { type: 'card', title: 'Cartão de crédito' },
  { type: 'pix', title: 'Pix' },
  {
    type: 'paypal',
    title: 'PayPal',
    label: 'Envie o valor para a conta abaixo e mande o comprovante para',
    evidenceEmail,
  },
  {
    type: 'bank_transfer',
    title: 'Transferência bancária',
    label: 'Transfira o valor para a conta abaixo e mande o comprovante para',
    evidenceEmail,
    details: [
      { label: 'Banco', text: '000 · Banco de Demonstração' },
      { label: 'Agência', text: '0001' },
      { label: 'Conta', text: '12345-6' },
      { label: 'Favorecido', text: 'Velmori (conta fictícia)' },
    ],
  },
];
