import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { ApiService } from 'app/services/ApiService';
import { withInstants } from 'app/services/appointments/readAppointments';
import type { Identifier } from 'app/services/Identifier';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { toQueryString } from 'app/utils/toQueryString';
import type { Cart, CartAppointment } from './Cart';
import { isCart } from './isCart';
import type { RawPaymentIntent } from './PaymentIntentResult';

const source = 'mobile-app';
const checkout = new ApiService(Environment.SERVICES_API, 'checkout');
const surveys = new ApiService(Environment.SERVICES_API, 'surveys');

export const CheckoutService = {
  async createCart({ appointmentId, planId }: { appointmentId?: Identifier; planId?: Identifier }): Promise<Cart> {
    const data = { appointmentId: appointmentId || undefined, planId: planId || undefined, source };
    const path = checkout.getPath(['cart']);
    return checkCart(await VelmoriApiAdapter.put({ path, data, headers: await userHeaders() }));
  },

  async getCart(id: string): Promise<Cart> {
    const path = checkout.getPath(['cart', id]);
    return checkCart(await VelmoriApiAdapter.get({ path, headers: await userHeaders() }));
  },

  /** Sends the whole cart, and gives the cart that the server has made of it. */
  updateCart(cart: Cart): Promise<Cart> {
    return postCart(cart);
  },

  /** The purchase is done only if the answer is `finalized`. */
  finalizeCart(cart: Cart): Promise<Cart> {
    return postCart(cart, 'finalize');
  },

  async confirmPaymentIntent(id: string): Promise<RawPaymentIntent> {
    const path = checkout.getPath(['stripe', 'payment-intent', 'confirm', id]);
    return VelmoriApiAdapter.post({ path, data: {}, headers: await userHeaders() });
  },

  async removeCard(id: string): Promise<boolean> {
    const path = checkout.getPath(['stripe', 'card', 'remove', id]);
    const request = { path, data: { source }, headers: await userHeaders() };
    const reply = await VelmoriApiAdapter.delete<{ success?: boolean } | undefined>(request);
    return reply?.success === true;
  },

  async removeCards(ids: string[]): Promise<boolean> {
    const outcomes = await Promise.all(ids.map(CheckoutService.removeCard));
    return outcomes.every(Boolean);
  },

  /** The page on which people recommend the app to their company. */
  async getBannerUrl(): Promise<string> {
    const token = (await VelmoriApiAdapter.getToken())?.replace('Bearer ', '');
    return `${Environment.APP_URL_WEB}/referral/?${toQueryString({ webview: true, token })}`;
  },

  /** Never fails. */
  async showBanner(): Promise<{ validUser: boolean } | undefined> {
    try {
      const path = surveys.getPath(['company-recommendation', 'showCallToAction']);
      return await VelmoriApiAdapter.get({ path, headers: await userHeaders() });
    } catch (error) {
      LoggerService.error(error, { scope: 'CheckoutService.showBanner' });
      return { validUser: false };
    }
  },
};

async function postCart(cart: Cart, action?: 'finalize'): Promise<Cart> {
  // The server takes the payer from the profile.
  delete cart.billingData;
  const path = checkout.getPath(['cart', cart.id, action]);
  return checkCart(await VelmoriApiAdapter.post({ path, data: { ...cart, source }, headers: await userHeaders() }));
}

function checkCart(reply: unknown): Cart {
  if (!isCart(reply)) throw new Error('The reply holds no cart');
  const { appointment } = reply.items;
  return appointment ? { ...reply, items: { ...reply.items, appointment: readSession(appointment) } } : reply;
}

/** A session that came without its professional's record still has the professional's id and name. */
function readSession(session: CartAppointment): CartAppointment {
  const { professionalId: id, professionalName: displayName } = session;
  const professional = session.professional ?? { id, displayName };
  return { ...withInstants(session), professional };
}
