import type { EventParams } from './ActionTrackerEvent';
import { sendEvent } from './sendEvent';

/** Throws without a value; a free session, of value 0, is still a purchase. */
export function logFacebookPurchase({ value, currency, ...params }: EventParams): void {
  // The tag manager sends its numbers as texts.
  const amount = value || value === 0 ? Number(value) : Number.NaN;
  if (Number.isNaN(amount)) throw new Error('Tried to log a purchase to Facebook without a value parameter.');

  sendEvent.purchaseToFacebook(amount, String(currency || 'BRL'), params);
}
