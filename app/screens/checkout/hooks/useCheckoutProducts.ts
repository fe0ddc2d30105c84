import { CheckoutAT } from 'app/components/checkout/CheckoutAT';
import { useCheckout } from '../context/useCheckout';
import { processAppointment, processPlan, processSuggestingPlan } from '../rules/productCards';

/** What is being bought, and the plan that is suggested with it. */
export function useCheckoutProducts() {
  const { appointment, plan, currency, suggestedContent, isLoading, updateCart } = useCheckout();
  const isPlanSuggestionActive = suggestedContent?.suggestion?.isSelected === true;

  async function setPlanSuggestionState(isSelected: boolean): Promise<boolean> {
    const suggestion = { ...suggestedContent?.suggestion, isSelected };
    if (!(await updateCart('suggestedContent', { ...suggestedContent, suggestion }))) return false;
    const track = isSelected ? CheckoutAT.acceptSuggestion : CheckoutAT.rejectSuggestion;
    track({ planId: suggestedContent?.plan?.id ?? '' });
    return true;
  }

  return {
    isLoading,
    planCard: plan && processPlan(plan, currency),
    appointmentCard: appointment && processAppointment(appointment, isPlanSuggestionActive, currency),
    suggestingPlanCard: suggestedContent?.plan && processSuggestingPlan(suggestedContent.plan),
    shouldSuggestPlan: !!suggestedContent?.suggestion,
    isPlanSuggestionActive,
    setPlanSuggestionState,
  };
}
