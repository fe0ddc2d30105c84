import type { Subscription } from 'app/services/account/Subscription';
import type { Professional } from 'app/services/professionals/Professional';

const SubscriptionStatuses = { Active: 'active', Canceled: 'canceled' } as const;

const SHARE_TO_PAY = 0.9;

type Priced = Pick<Professional, 'priceOneHour'>;

/** A monthly plan is offered to users without a company plan and without credits that pay for this professional. */
export function shouldShowPlanButton(
  { priceOneHour = 0 }: Priced,
  subscriptions: Subscription[] | undefined,
  isSignedIn: boolean,
): boolean {
  if (!isSignedIn) return false;
  if (!subscriptions) return true;
  if (subscriptions.some(({ plan }) => plan.type === 'corporate_subscription')) return false;

  const coversPrice = ({ plan }: Subscription) =>
    plan.products?.some(({ rules }) => rules?.some(({ maxPrice }) => maxPrice && maxPrice >= priceOneHour));
  return !subscriptions.some(
    (held) => held.status === SubscriptionStatuses.Active && coversPrice(held) && (held.credits?.available ?? 0) > 0,
  );
}

export function calculatePlanPrice({ priceOneHour = 0 }: Priced, sessions = 4): number {
  return priceOneHour * sessions * SHARE_TO_PAY;
}

export function formatPlanPrice(value: number): string {
  return value.toFixed(2).replace('.', ',').replace(',00', '');
}
