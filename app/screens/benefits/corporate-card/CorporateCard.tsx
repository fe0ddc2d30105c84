import { AddBenefitCard } from './AddBenefitCard';
import { CompanyPlanCard } from './CompanyPlanCard';
import type { ICorporateCardProps } from './ICorporateCardProps';

/** One of the user's company plans or, without a subscription, the card that adds one. */
export function CorporateCard({ subscription, ...props }: ICorporateCardProps) {
  return subscription ? <CompanyPlanCard {...props} subscription={subscription} /> : <AddBenefitCard {...props} />;
}
