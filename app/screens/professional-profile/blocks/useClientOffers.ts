import { shouldShowChatButton } from 'app/config/tables/shouldShowChatButton';
import type { Professional } from 'app/services/professionals/Professional';
import { accountSelector, allPlansSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { shouldShowPlanButton } from '../rules/planOffer';

/**
 * What is offered to somebody who has booked this professional before. The profile waits for the plans, and its free
 * times wait for the sessions, so no button comes in late above a time that somebody is about to press.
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
