import { type IPlanOffer, PLAN_OFFERS } from 'local-service/data/plans';
import { found } from 'local-service/http/found';
import { findProfessional } from './findProfessional';

const SESSIONS = 4;
const PERCENT_OF_PRICE = 90;

/** A plan of the catalogue, or the monthly plan of one professional: "mensal-" and their id. */
export function requirePlanOffer(planId: string): IPlanOffer {
  const [, professionalId] = /^mensal-(\d+)$/.exec(planId) ?? [];
  if (professionalId) return monthlyPlanWith(Number(professionalId));
  return found(
    PLAN_OFFERS.find(({ plan }) => plan.id === planId),
    'PlanNotFound',
  );
}

export function monthlyPlanWith(professionalId: number): IPlanOffer {
  const { id, displayName, priceOneHour, imageUrl } = findProfessional(professionalId);
  const plan = {
    id: `mensal-${id}`,
    name: `Plano mensal com ${displayName}`,
    type: 'periodic_subscription',
    active: true,
    acceptRecurringSchedule: true,
    price: (priceOneHour * SESSIONS * PERCENT_OF_PRICE) / 100,
    currency: 'BRL',
    period: { period: 'month' },
    imageUrl,
    products: [{ rules: [{ maxPrice: priceOneHour }] }],
    definition: { description: `**${SESSIONS} sessões por mês** com ${displayName}.`, imageUrl },
  };
  return { sessionsPerMonth: SESSIONS, plan };
}
