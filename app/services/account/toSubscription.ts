import { I18n } from 'app/config/translations/I18n';
import { isRecord } from 'app/utils/isRecord';
import type { Subscription } from './Subscription';

/** Nothing for a record without an id or a plan, on which every reader relies. A nameless plan gets a general name. */
export function toSubscription(record: unknown): Subscription | undefined {
  if (!isSubscription(record)) return undefined;
  return {
    ...record,
    plan: { ...record.plan, name: String(record.plan.name || I18n.t('SUBSCRIPTIONS.UNNAMED_PLAN')) },
  };
}

function isSubscription(value: unknown): value is Subscription {
  return isRecord(value) && Boolean(value.id ?? value.subscriptionId) && isRecord(value.plan);
}
