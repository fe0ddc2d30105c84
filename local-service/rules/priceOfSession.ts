import type { Subscription } from 'app/services/account/Subscription';
import { getProfessionalPrice } from 'app/services/professionals/getProfessionalPrice';
import type { UserSubscription } from 'app/services/professionals/Professional';
import type { IProfessionalRecord } from 'local-service/data/professionals';

const INCLUDED: UserSubscription = { duration: 50, price: 0, priceText: 'Incluso no plano', noShowPrice: true };
const FOR_A_CREDIT: UserSubscription = { duration: 50, price: 0, priceText: '1 crédito do plano' };

/** The company plans that do not simply include their sessions. */
const TERMS_BY_PLAN: Record<string, UserSubscription> = {
  aurora: { duration: 50, price: 0, priceText: 'Desconto em folha', acceptTerms: true },
  mare: { duration: 30, price: 25, priceText: 'R$ 25,00' },
};

export function isCoveredBy(professional: IProfessionalRecord, { plan }: Pick<Subscription, 'plan'>): boolean {
  const ceilings = (plan.products ?? [])
    .flatMap(({ rules }) => rules ?? [])
    .map(({ maxPrice }) => maxPrice || Infinity);
  return ceilings.length === 0 || professional.priceOneHour <= Math.max(...ceilings);
}

/**
 * What one session costs, for the search, the profile and the cart alike. A plan counts while it is active, has a
 * credit left and covers the professional; `terms` is then what the app receives as `userSubscription`.
 */
export function priceOfSession(professional: IProfessionalRecord, subscription?: Subscription) {
  const terms = subscription && termsOf(professional, subscription);
  const { duration: minutes, isHalfHour } = getProfessionalPrice({ ...professional, userSubscription: terms });
  const listPrice = (isHalfHour && professional.priceHalfHour) || professional.priceOneHour;
  return { minutes, listPrice, price: terms?.price ?? listPrice, noShowPrice: terms?.noShowPrice ?? false, terms };
}

function termsOf(professional: IProfessionalRecord, subscription: Subscription): UserSubscription | undefined {
  const { status, credits, plan } = subscription;
  if (status !== 'active' || !credits?.available || !isCoveredBy(professional, subscription)) return undefined;
  return TERMS_BY_PLAN[plan.id] ?? (plan.type === 'corporate_subscription' ? INCLUDED : FOR_A_CREDIT);
}
