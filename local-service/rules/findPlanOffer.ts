import { type IPlanOffer, PLAN_OFFERS } from 'local-service/data/plans';

export function findPlanOffer(signUpCode: string): IPlanOffer | undefined {
  return PLAN_OFFERS.find((offer) => offer.signUpCode === signUpCode.trim().toUpperCase());
}
