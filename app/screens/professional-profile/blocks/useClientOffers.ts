import { shouldShowChatButton } from 'app/config/tables/shouldShowChatButton';
import { useSteadyInSight } from 'app/hooks/useSteadyInSight';
import type { Professional } from 'app/services/professionals/Professional';
import { accountSelector, allPlansSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { shouldShowPlanButton } from '../rules/planOffer';

/**
 * What is offered to somebody who has booked this professional before. Undefined while the free times should wait for it:
 * a button that came in above them later would put another time under the finger.
 */
export function useClientOffers(professional: Professional) {
  const { session, subscriptions, corporateSubscriptions } = useAppSelector(accountSelector);
  const plans = useAppSelector(allPlansSelector);
  const { items: appointments, isLoading } = useAppSelector((state) => state.appointments);
  const isClient = appointments?.some(({ professionalId }) => professionalId === professional.id);
  const offers = {
    hasPlan: isClient && shouldShowPlanButton(professional, plans, session.data !== undefined),
    hasChat: shouldShowChatButton(appointments, professional.id),
  };
  const areSessionsKnown = !isLoading && (appointments !== undefined || !session.data);
  const hasCome = areSessionsKnown && !subscriptions.isLoading && !corporateSubscriptions.isLoading;
  // While sessions load there are no times to press, so what they change may come in with the times.
  return useSteadyInSight(offers, hasCome, appointments);
}
