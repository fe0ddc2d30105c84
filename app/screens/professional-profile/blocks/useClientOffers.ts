import { shouldShowChatButton } from 'app/config/tables/shouldShowChatButton';
import type { Professional } from 'app/services/professionals/Professional';
import { accountSelector, allPlansSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { shouldShowPlanButton } from '../rules/planOffer';

/**
 * What is offered to somebody who has booked this professional before. It moves no free time under a finger: the profile
 * comes after the plans, and its times after the sessions.
 */
export function useClientOffers(professional: Professional) {
  const isSignedIn = useAppSelector((state) => accountSelector(state).session.data !== undefined);
  const plans = useAppSelector(allPlansSelector);
  const appointments = useAppSelector((state) => state.appointments.items);
  const isClient = appointments?.some(({ professionalId }) => professionalId === professional.id);
  return {
    hasPlan: isClient && shouldShowPlanButton(professional, plans, isSignedIn),
    hasChat: shouldShowChatButton(appointments, professional.id),
  };
}
