import type { Professional, UserSubscription } from './Professional';

const FULL_SESSION_MINUTES = 50;
const HALF_SESSION_MINUTES = 30;

interface ProfessionalPrice {
  isPayrollPlan?: boolean;
  /** The plan's price is the lower one: `priceToShow` is struck through. */
  mutedPrice: boolean;
  mutedValue?: number;
  mutedValueText: string;
  /** The list price of the length that applies, or the plan's price where that is higher. */
  priceToShow?: number;
  userSubscription?: UserSubscription;
  isHalfHour: boolean;
  /** In minutes. */
  duration: number;
  noShowPrice?: boolean;
}

type PricedProfessional = Pick<Professional, 'priceOneHour' | 'priceHalfHour' | 'acceptsHalfHour' | 'userSubscription'>;

export function getProfessionalPrice(professional: PricedProfessional): ProfessionalPrice {
  const { priceOneHour, priceHalfHour, acceptsHalfHour, userSubscription: plan } = professional;
  const isHalfHour = Boolean(
    plan?.duration && plan.duration < FULL_SESSION_MINUTES && acceptsHalfHour && priceHalfHour,
  );
  const listPrice = isHalfHour ? priceHalfHour : priceOneHour;
  const difference = typeof plan?.price === 'number' && typeof listPrice === 'number' ? plan.price - listPrice : 0;
  const mutedPrice = difference < 0;
  return {
    isPayrollPlan: plan?.acceptTerms,
    mutedPrice,
    mutedValue: mutedPrice ? plan?.price : undefined,
    mutedValueText: mutedPrice ? (plan?.priceText ?? '') : '',
    priceToShow: difference > 0 ? plan?.price : listPrice,
    userSubscription: plan,
    isHalfHour,
    duration: isHalfHour ? HALF_SESSION_MINUTES : FULL_SESSION_MINUTES,
    noShowPrice: plan?.noShowPrice,
  };
}

/** What the user would pay, as events report it. */
export function applicablePrice({ mutedPrice, mutedValue, priceToShow }: ProfessionalPrice): number | undefined {
  return mutedPrice ? mutedValue : priceToShow;
}
