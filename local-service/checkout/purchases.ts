import { randomUUID } from 'node:crypto';
import type { Cart } from 'app/services/checkout/Cart';
import type { ICartRecord, IIntentRecord } from 'local-service/data/carts';
import { dayAt } from 'local-service/data/dayAt';
import { Refusal } from 'local-service/http/Refusal';
import { awaitsPayment, payAppointment } from 'local-service/rules/appointments';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';
import { cardsOf, describeCart } from './describeCart';
import { type CartPrice, priceCart } from './priceCart';

const PAID_OUTSIDE = ['paypal', 'bank_transfer'];

/** False once the cart's session or plan has been paid by other means, or the session's time is no longer held. */
export function canStillBePaid(service: Service, cart: ICartRecord): boolean {
  const { session } = priceCart(service, cart);
  if (session) return awaitsPayment(session.appointment);
  return !subscriptionsOf(service, cart.userId).some(({ active, plan }) => active && plan.id === cart.planId);
}

export function notPayable({ planId, intent }: ICartRecord): Refusal {
  const refund = intent.status === 'refunded' ? ' O valor volta para você.' : '';
  return planId
    ? new Refusal(409, 'PlanAlreadyHeld', `Você já tem este plano.${refund} Ele está no seu perfil.`)
    : new Refusal(409, 'AppointmentNotPayable', `Esta reserva não está mais aberta.${refund} Confira suas sessões.`);
}

export const newIntent = (): IIntentRecord => ({ id: `pi_${randomUUID()}`, secret: randomUUID(), status: 'open' });

/** For a cart whose amount changes: the former intent can no longer collect it. */
export function replaceIntent(cart: ICartRecord): void {
  cart.formerIntents.push(cart.intent);
  cart.intent = newIntent();
}

/** The payer has confirmed, so the money has been taken or is on its way. */
export const isTaken = ({ status }: IIntentRecord) => status === 'succeeded' || status === 'processing';

export function hasPixExpired(service: Service, { status, pixExpiresAt }: IIntentRecord): boolean {
  return status === 'awaits-pix' && Number(pixExpiresAt) <= Number(service.now());
}

export function requireOpen({ finalized }: ICartRecord): void {
  if (!finalized) return;
  const text = 'Este pedido já foi concluído, e nada foi cobrado de novo. Você o encontra no seu perfil.';
  throw new Refusal(409, 'CartAlreadyFinalized', text);
}

/** Hands over what has been paid for. With a Pix that is still to come, that happens when the money arrives. */
export function finalizeCart(service: Service, cart: ICartRecord): Cart {
  requireOpen(cart);
  const price = priceCart(service, cart);
  const isCharged = cart.intent.status === 'succeeded';

  if (!canStillBePaid(service, cart)) {
    if (isCharged) cart.intent.status = 'refunded';
    throw notPayable(cart);
  }

  if (isCharged || price.total <= 0) deliver(service, cart, price);
  else if (PAID_OUTSIDE.includes(cart.method ?? '')) {
    // The session's time is kept until somebody has looked at the proof of payment.
    if (price.session) price.session.appointment.status = 'reserved';
  } else if (cart.intent.status !== 'awaits-pix') {
    throw new Refusal(422, 'PaymentRequired', 'O pagamento ainda não foi aprovado.');
  }

  cart.finalized = { ...describeCart(service, cart, price), finalized: true };
  return cart.finalized;
}

/** Takes the money at once, or leaves the charge pending while `habits.chargesEndAs` says so. */
export function charge(service: Service, cart: ICartRecord): void {
  if (service.state.habits.chargesEndAs === 'Succeeded') markAsCharged(service, cart);
  else cart.intent.status = 'processing';
}

export function endPendingCharges(service: Service): void {
  for (const cart of service.state.carts) {
    if (cart.intent.status === 'processing') markAsCharged(service, cart);
    for (const intent of cart.formerIntents) if (intent.status === 'processing') intent.status = 'succeeded';
  }
}

function markAsCharged(service: Service, cart: ICartRecord): void {
  cart.intent.status = 'succeeded';
  const card = cardsOf(service, cart).find(({ id }) => id === cart.cardId);
  if (card?.onlyInCart?.save) card.onlyInCart = undefined;
  if (!cart.finalized) return;
  if (canStillBePaid(service, cart)) deliver(service, cart, priceCart(service, cart));
  else cart.intent.status = 'refunded';
}

function deliver(service: Service, { userId }: ICartRecord, { session, boughtOffer, total }: CartPrice): void {
  const { subscriptions } = service.state;
  let subscription = subscriptions.find(({ id }) => id === session?.subscription?.id);
  if (boughtOffer) {
    const { id: planId, period } = boughtOffer.plan;
    const currentPeriodEndsAt = dayAt(service.now(), period?.period === 'year' ? 365 : 30, 0);
    subscription = { id: String(service.nextId()), userId, planId, currentPeriodEndsAt };
    subscriptions.push(subscription);
  }
  if (!session) return;

  const { appointment, minutes, listPrice } = session;
  const noShowPrice = session.noShowPrice ? listPrice : undefined;
  payAppointment(appointment, {
    price: boughtOffer ? 0 : total,
    minutes,
    noShowPrice,
    subscriptionId: subscription?.id,
  });
  if (subscription) subscription.spentOn = [...(subscription.spentOn ?? []), appointment];
}
