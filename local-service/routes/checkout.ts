import type { RawPaymentIntent } from 'app/services/checkout/PaymentIntentResult';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { cardsOf, describeCart } from 'local-service/checkout/describeCart';
import { priceCart } from 'local-service/checkout/priceCart';
import {
  canStillBePaid,
  finalizeCart,
  isTaken,
  newIntent,
  notPayable,
  replaceIntent,
  requireOpen,
} from 'local-service/checkout/purchases';
import { readChoices } from 'local-service/checkout/readChoices';
import { requireAccount } from 'local-service/credentials/requireAccount';
import type { ICartRecord } from 'local-service/data/carts';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import { Refusal } from 'local-service/http/Refusal';
import { HOLD_MINUTES } from 'local-service/rules/appointments';
import { MINUTE_MS } from 'local-service/rules/durations';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';

const BASE = '/services/checkout';

export function checkoutRoutes(server: FastifyInstance, service: Service) {
  async function requireCart(request: FastifyRequest, idOf = (cart: ICartRecord) => cart.id): Promise<ICartRecord> {
    const { userId } = await requireAccount(service, request);
    const id = new Fields(request.params).text('id');
    const own = service.state.carts.find((cart) => cart.userId === userId && idOf(cart) === id);
    return found(own, 'CartNotFound');
  }

  server.put(`${BASE}/cart`, async (request) => {
    const { userId } = await requireAccount(service, request);
    const body = new Fields(request.body);
    const item = body.has('appointmentId')
      ? { appointmentId: body.number('appointmentId') }
      : { planId: body.text('planId') };
    const open = service.state.carts.find(
      (cart) =>
        !service.state.habits.opensCartsAnew &&
        cart.userId === userId &&
        !cart.finalized &&
        cart.appointmentId === item.appointmentId &&
        cart.planId === item.planId,
    );
    const cart = open ?? newCart(service, userId, item);
    if (!canStillBePaid(service, cart)) throw notPayable(cart);
    if (!open) service.state.carts.push(cart);
    return describeCart(service, cart);
  });

  server.get(`${BASE}/cart/:id`, async (request) => describeCart(service, await requireCart(request)));

  server.post(`${BASE}/cart/:id`, async (request) => {
    const cart = await requireCart(request);
    requireOpen(cart);
    if (isTaken(cart.intent)) {
      if (!service.state.habits.changesChargedCarts) {
        throw new Refusal(409, 'CartAlreadyPaid', 'Este pedido já foi pago. Volte ao resumo e confirme para concluir.');
      }
      replaceIntent(cart);
    }
    Object.assign(cart, readChoices(service, cart, new Fields(request.body)));
    // An earlier Pix code or bank page was for another amount.
    cart.intent.status = 'open';
    return describeCart(service, cart);
  });

  server.post(`${BASE}/cart/:id/finalize`, async (request) => finalizeCart(service, await requireCart(request)));

  server.post(`${BASE}/stripe/payment-intent/confirm/:id`, async (request): Promise<RawPaymentIntent> => {
    const cart = await requireCart(request, ({ intent }) => intent.id);
    const { intent } = cart;
    if (isTaken(intent)) return { id: intent.id, status: intent.status };
    if (!canStillBePaid(service, cart)) return { id: intent.id, status: 'canceled' };

    // The code lasts as long as the booking's hold.
    const appointment = priceCart(service, cart).session?.appointment;
    const since = appointment?.status === 'new' ? Date.parse(appointment.createdAt) : service.now().getTime();
    intent.status = 'awaits-pix';
    intent.pixExpiresAt = new Date(since + HOLD_MINUTES * MINUTE_MS);
    const data = `${OWN_ADDRESS}/bank/pix/${intent.id}`;
    const code = {
      data,
      image_url_png: `${data}/qr.png`,
      expires_at: Math.floor(intent.pixExpiresAt.getTime() / 1000),
    };
    return {
      id: intent.id,
      status: 'requires_action',
      next_action: { type: 'pix_display_qr_code', pix_display_qr_code: code },
    };
  });

  server.delete(`${BASE}/stripe/card/remove/:id`, async (request) => {
    const { userId } = await requireAccount(service, request);
    const id = new Fields(request.params).text('id');
    const before = service.state.cards;
    service.state.cards = before.filter((card) => card.id !== id || card.userId !== userId);
    return { success: service.state.cards.length < before.length };
  });

  server.get('/services/surveys/company-recommendation/showCallToAction', async (request) => {
    const { userId } = await requireAccount(service, request);
    return { validUser: subscriptionsOf(service, userId).every(({ plan }) => plan.type !== 'corporate_subscription') };
  });
}

/** A new cart has chosen the first plan that covers the session, and the first saved card. */
function newCart(service: Service, userId: string, item: Pick<ICartRecord, 'appointmentId' | 'planId'>): ICartRecord {
  const cart: ICartRecord = { id: `cart_${service.nextId()}`, userId, ...item, intent: newIntent(), formerIntents: [] };
  const { session, boughtOffer } = priceCart(service, cart);
  if (boughtOffer && !boughtOffer.plan.price) throw new Refusal(422, 'PlanNotForSale', 'Este plano não está à venda.');
  const [card] = cardsOf(service, cart);
  return { ...cart, subscriptionId: session?.usable[0]?.id, ...(card && { method: 'card', cardId: card.id }) };
}
