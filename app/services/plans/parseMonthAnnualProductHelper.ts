import type { SubscriptionProduct } from './SubscriptionProduct';

interface PeriodOffer {
  id: string;
  price: number;
  /** Markdown. */
  description?: string;
}

/** The membership, as the plans screen shows it. */
export interface MonthAnnualProduct {
  name: string;
  currency: string;
  month: PeriodOffer;
  annual: PeriodOffer;
}

/** Only the first product counts, and only when it has a currency, a monthly plan and a yearly one. */
export function parseMonthAnnualProductHelper([product]: SubscriptionProduct[]): MonthAnnualProduct | undefined {
  const currency = product?.plans?.[0]?.currency;
  if (!product || !currency) return undefined;
  const month = findOffer(product, 'month');
  const annual = findOffer(product, 'year');
  return month && annual && { name: product.name, currency, month, annual };
}

function findOffer({ plans }: SubscriptionProduct, period: string): PeriodOffer | undefined {
  const plan = plans.find((candidate) => candidate.period?.period === period);
  return plan && { id: plan.id, price: plan.price ?? 0, description: plan.definition?.description };
}
