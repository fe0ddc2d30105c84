import { advertisingEvents } from 'app/platform/advertisingEvents';
import type { EventParams } from './ActionTrackerEvent';

/** Throws without a value; a free session, of value 0, is still a purchase. */
export function logFacebookPurchase({ value, currency, ...params }: EventParams): void {
  // The tag manager sends its numbers as texts.
  const amount = value || value === 0 ? Number(value) : Number.NaN;
  if (Number.isNaN(amount)) throw new Error('Tried to log a purchase to Facebook without a value parameter.');

  advertisingEvents.logPurchase(amount, String(currency || 'BRL'), params);
  advertisingEvents.flush();
}
