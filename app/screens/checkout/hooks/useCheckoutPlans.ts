import { checkoutTranslation } from '../checkoutTranslation';
import { useCheckout } from '../context/useCheckout';
import { formatAmount } from '../rules/formatAmount';

/** The plans that the cart offers together with the session. */
export function useCheckoutPlans() {
  const { products, appointment, onlyWithSub, isLoading, setSelectedPlan, removeAllSelectedPlans } = useCheckout();
  const cards = products.map(({ id, type, title, label, discount, currency, selected }) => ({
    id,
    type,
    title,
    subtitle: discount
      ? checkoutTranslation('PLANS_PRODUCT.CARD_SUBTITLE', { discount: formatAmount(discount, currency) })
      : undefined,
    description: label,
    selected: selected === true,
  }));
  return {
    isLoading,
    cards,
    selected: cards.find(({ selected }) => selected),
    setSelectedPlan,
    removePlans: removeAllSelectedPlans,
    noShowPrice: appointment?.noShowPrice,
    paymentOnlyWithSub: onlyWithSub,
  };
}
