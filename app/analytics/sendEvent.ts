import { advertisingEvents } from 'app/platform/advertisingEvents';
import { productAnalytics } from 'app/platform/productAnalytics';
import type { EventParams } from './ActionTrackerEvent';
import { withoutPersonalParams } from './withoutPersonalParams';

/** Every event for Google and Facebook leaves the app here: their terms forbid personal data. */
export const sendEvent = {
  toFirebase: (name: string, params?: EventParams) => productAnalytics.logEvent(name, withoutPersonalParams(params)),

  toFacebook(name: string, params?: EventParams): void {
    advertisingEvents.logEvent(name, withoutPersonalParams(params));
    advertisingEvents.flush();
  },

  purchaseToFacebook(amount: number, currency: string, params: EventParams): void {
    advertisingEvents.logPurchase(amount, currency, withoutPersonalParams(params));
    advertisingEvents.flush();
  },
};
