import { isRecord } from 'app/utils/isRecord';
import type { Subscription } from './Subscription';

/** Checks what every reader relies on: an id and a plan. */
export function isSubscription(value: unknown): value is Subscription {
  return isRecord(value) && (value.id ?? value.subscriptionId) !== undefined && isRecord(value.plan);
}
