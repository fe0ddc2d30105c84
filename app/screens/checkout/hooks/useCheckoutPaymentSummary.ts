import { useCheckout } from '../context/useCheckout';
import { chargeLines } from '../rules/chargeLines';
import { isReadyToPay } from '../rules/paymentMethods';

export function useCheckoutPaymentSummary() {
  const checkout = useCheckout();
  const { appointment, plan, products, isLoading, currentPaymentMethod } = checkout;
  const isIncludedInPlan = Boolean(products.find(({ selected }) => selected)?.noShowPrice || appointment?.noShowPrice);
  return {
    chargingTable: chargeLines({ ...checkout, isIncludedInPlan }),
    readyToPay: isReadyToPay(checkout),
    isLoading,
    currentPaymentMethod,
    noShowPrice: appointment?.noShowPrice,
    showConfirmPaymentText: !!plan && !appointment,
  };
}
