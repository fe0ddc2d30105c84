import { isRecord } from 'app/utils/isRecord';
import type { Subscription } from './Subscription';

/** Checks what every reader relies on: an id and a plan. */
export function isSubscription(value: unknown): value is Subscription {
  return isRecord(value) && Boolean(value.id ?? value.subscriptionId) && isRecord(value.plan);
}
