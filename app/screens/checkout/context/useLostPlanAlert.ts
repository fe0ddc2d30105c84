import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { I18n } from 'app/config/translations/I18n';
import type { Cart } from 'app/services/checkout/Cart';
import { visibleOptions } from 'app/services/checkout/cartOptions';
import type { Professional } from 'app/services/professionals/Professional';
import { refreshPlans } from 'app/store/account/thunks/reloadPlans';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useEffect, useEffectEvent } from 'react';
import { checkoutTranslation } from '../checkoutTranslation';
import { totalOf } from '../rules/paymentMethods';

/**
 * Somebody who has pressed a time that their plan includes expects to pay nothing, and a saved card is chosen already. If
 * the plan's last credit was used on another phone meanwhile, an alert says so before they can confirm.
 */
export function useLostPlanAlert(cart: Cart | undefined, professional: Professional | undefined): void {
  const { show } = useActionAlert();
  const dispatch = useAppDispatch();
  const tell = useEffectEvent(() => {
    if (!cart || !hasLostPlan(cart, professional)) return;
    show({
      title: checkoutTranslation('LOST_PLAN.TITLE'),
      body: checkoutTranslation('LOST_PLAN.TEXT'),
      primaryButtonText: I18n.t('UTILS.CLOSE'),
      onPrimaryPress: () => {},
    });
    // The search goes on showing the plan's prices otherwise.
    void dispatch(refreshPlans());
  });
  useEffect(() => tell(), []);
}

function hasLostPlan(cart: Cart, professional: Professional | undefined): boolean {
  const { noShowPrice, price } = professional?.userSubscription ?? {};
  const wasIncluded = noShowPrice || price === 0;
  // The cart goes on offering a plan that its person has only deselected.
  return Boolean(wasIncluded && visibleOptions(cart.products).length === 0 && (totalOf(cart) ?? 0) > 0);
}
