import type { Cart } from 'app/services/checkout/Cart';
import type { ICartRecord } from 'local-service/data/carts';
import { dayAt } from 'local-service/data/dayAt';
import { Refusal } from 'local-service/http/Refusal';
import { awaitsPayment, payAppointment } from 'local-service/rules/appointments';
import type { Service } from 'local-service/Service';
import { cardsOf, describeCart } from './describeCart';
import { type CartPrice, priceCart } from './priceCart';

const PAID_OUTSIDE = ['paypal', 'bank_transfer'];

/** False once its session has been paid by other means, or its time is no longer held. */
export function canStillBePaid(service: Service, cart: ICartRecord): boolean {
  const { session } = priceCart(service, cart);
  return !session || awaitsPayment(session.appointment);
}

export function requireOpen({ finalized }: ICartRecord): void {
  if (!finalized) return;
  const text = 'Este pedido já foi concluído, e nada foi cobrado de novo. Você o encontra no seu perfil.';
  throw new Refusal(409, 'CartAlreadyFinalized', text);
}

/** What is paid is handed over now. A Pix that is still awaited does that on its arrival. */
export function finalizeCart(service: Service, cart: ICartRecord): Cart {
  requireOpen(cart);
  const price = priceCart(service, cart);
  const isCharged = cart.intent.status === 'succeeded';

  if (!canStillBePaid(service, cart)) {
    if (isCharged) cart.intent.status = 'refunded';
    const text = `Esta reserva não está mais aberta.${isCharged ? ' O valor volta para você.' : ''} Confira suas sessões.`;
    throw new Refusal(409, 'AppointmentNotPayable', text);
  }

  if (isCharged || price.total <= 0) deliver(service, cart, price);
  else if (PAID_OUTSIDE.includes(cart.method ?? '')) {
    // The time is kept until somebody has looked at the proof.
    if (price.session) price.session.appointment.status = 'reserved';
  } else if (cart.intent.status !== 'awaits-pix') {
    throw new Refusal(422, 'PaymentRequired', 'O pagamento ainda não foi aprovado.');
  }

  cart.finalized = { ...describeCart(service, cart, price), finalized: true };
  return cart.finalized;
}

/** The processor has the money. */
export function markAsCharged(service: Service, cart: ICartRecord): void {
  cart.intent.status = 'succeeded';
  const card = cardsOf(service, cart).find(({ id }) => id === cart.cardId);
  if (card?.onlyInCart?.save) card.onlyInCart = undefined;
  if (cart.finalized) deliver(service, cart, priceCart(service, cart));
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
