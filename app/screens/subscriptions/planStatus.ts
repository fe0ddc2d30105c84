import { formatPlanDate } from 'app/components/subscriptions/planCardParts';
import { I18n } from 'app/config/translations/I18n';
import type { Subscription } from 'app/services/account/Subscription';
import { dayjs } from 'app/utils/dates';

/** A cancelled plan stays live until its period ends. */
export const isLive = ({ status }: Subscription) => status === 'active' || status === 'trialing';

export const isMembership = ({ plan }: Subscription) => plan.type === 'discount_subscription';

export function regularStatusLines(subscription: Subscription, now: Date): string[] {
  const { canceledAt, currentPeriodEndsAt: end } = subscription;
  const afterCancelling = dayjs(end).isAfter(now) ? 'PLAN_EXPIRE_DATE' : 'EXPIRED_DATE';
  return [...creditsLine(subscription), ...dateLine(canceledAt ? afterCancelling : 'RENEWAL_DATE', end)];
}

export function membershipStatusLines(subscription: Subscription, now: Date): string[] {
  const { canceledAt, billingCycleAnchor: anchor, currentPeriodEndsAt: end } = subscription;
  if (canceledAt) return [...creditsLine(subscription), ...dateLine('PLAN_EXPIRE_DATE', end)];
  if (anchor && dayjs(anchor).isAfter(now)) return dateLine('AVAILABLE_AT', anchor);
  return end ? [...creditsLine(subscription), ...dateLine('RENEWAL_DATE', end)] : [];
}

/** Four significant digits, unless they would change the amount. */
export function formatMembershipPrice(price: number): string {
  const short = price.toPrecision(4);
  return Number(short) === price && price >= 10 && price < 10_000 ? short : price.toFixed(2);
}

function creditsLine({ credits }: Subscription): string[] {
  return credits ? [I18n.t('SUBSCRIPTIONS.AVAILABLE_CREDITS', { credits: credits.available ?? 0 })] : [];
}

function dateLine(label: 'RENEWAL_DATE' | 'PLAN_EXPIRE_DATE' | 'EXPIRED_DATE' | 'AVAILABLE_AT', date?: string) {
  return date ? [`${I18n.t(`SUBSCRIPTIONS.${label}`)} ${formatPlanDate(date)}`] : [];
}
