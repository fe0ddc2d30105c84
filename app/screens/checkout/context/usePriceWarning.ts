import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { I18n } from 'app/config/translations/I18n';
import type { Cart } from 'app/services/checkout/Cart';
import { selectedOption, visibleOptions } from 'app/services/checkout/cartOptions';
import type { Professional } from 'app/services/professionals/Professional';
import { refreshPlans } from 'app/store/account/thunks/reloadPlans';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { useEffect, useEffectEvent } from 'react';
import { checkoutTranslation } from '../checkoutTranslation';
import { totalOf } from '../rules/paymentMethods';

/**
 * The checkout opens with a saved card chosen, so one press pays. If the search has shown the person a lower price, or
 * none, this says before that press that it no longer holds.
 */
export function usePriceWarning(cart: Cart | undefined, professional: Professional | undefined): void {
  const { show } = useActionAlert();
  const dispatch = useAppDispatch();
  const warn = useEffectEvent(() => {
    if (!cart || !professional) return;
    const body = checkoutTranslation('PRICE_WARNING.TEXT');
    if (hasLostPlan(cart, professional)) {
      const title = checkoutTranslation('PRICE_WARNING.PLAN');
      show({ title, body, primaryButtonText: I18n.t('UTILS.CLOSE'), onPrimaryPress: () => {} });
      // Otherwise the search would go on showing the plan's prices.
      void dispatch(refreshPlans());
    } else if (hasLostCourtesy(cart, professional)) {
      // No alert: the badge may stay for people who have had their courtesy session, and each booking would show one.
      const title = checkoutTranslation('PRICE_WARNING.COURTESY');
      toasts.present({ status: 'info', dismissible: true, title, body });
    }
  });
  useEffect(() => warn(), []);
}

/** The plan's last credit may have been used on another phone. A plan that was only deselected is still offered. */
function hasLostPlan(cart: Cart, { userSubscription: plan }: Professional): boolean {
  const shownPrice = plan?.noShowPrice ? 0 : (plan?.price ?? Infinity);
  return (totalOf(cart) ?? 0) > shownPrice && visibleOptions(cart.products).length === 0;
}

/** The server may refuse the voucher of a courtesy session. Only new bookings were offered one, by the badge. */
function hasLostCourtesy(cart: Cart, { featuredProfessional }: Professional): boolean {
  const wasOffered = featuredProfessional?.courtesySession?.displayBadge && cart.items.appointment?.status === 'new';
  return Boolean(wasOffered && !selectedOption(cart.vouchers) && (totalOf(cart) ?? 0) > 0);
}
