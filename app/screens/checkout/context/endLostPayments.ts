import { LoggerService } from 'app/config/logging/LoggerService';
import { payments } from 'app/platform/payments';
import type { Cart } from 'app/services/checkout/Cart';
import { isCartRefusal } from 'app/services/checkout/isCartRefusal';
import { type TriedCart, unsettledPayments } from 'app/services/checkout/unsettledPayments';
import { askForSession } from 'app/services/session/askForSession';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppThunk } from 'app/store/AppThunk';
import { refreshAppointments } from 'app/store/appointments/appointmentThunks';
import { HeldTimeActionCreators } from 'app/store/appointments/HeldTimeActionCreators';
import { oneAtATime } from 'app/utils/oneAtATime';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { checkoutTranslation } from '../checkoutTranslation';
import { isFree } from '../rules/paymentMethods';
import { findOrder, findStored } from './findOrder';
import { isPaidOrder } from './isPaidOrder';
import { reloadAfterOrder } from './reloadAfterOrder';
import { reportPurchase } from './reportPurchase';
import { resolveErrorMessage } from './resolveErrorMessage';
import { stripeSettings } from './useStripe';

/** Several checkouts may have been left offline. Of two that finalized the same order the server would refuse one. */
const inTurn = oneAtATime();

/**
 * Brings payments to their end of which nothing was heard: the connection was lost, or the phone has ended the app. The
 * money may be taken, and the time is held for minutes only, so this waits for nobody to open the checkout again.
 */
export function endLostPayments(): AppThunk {
  return (dispatch) =>
    void askForSession(() =>
      inTurn(async () => {
        const answers = (await unsettledPayments.findAll()).map((tried) => dispatch(endPayment(tried)));
        return (await Promise.all(answers)).every(Boolean);
      }),
    );
}

/** False while nobody can tell what became of it. An unpaid one is left alone, since it may be tried again right now. */
function endPayment(tried: TriedCart): AppThunk<Promise<boolean>> {
  return async (dispatch) => {
    const isSameUser = watchSessionUser();
    let stored: Cart | undefined;
    try {
      stored = await findStored(tried);
      if (!stored) return true;
      await payments.start(stripeSettings(stored));
      const order = await findOrder(tried, stored);
      if (!order || !isSameUser()) return true;

      // The person may have pressed "pay" again meanwhile, and read there how it ended.
      if (!(await unsettledPayments.forget(order.items))) return true;
      reportPurchase(order, order.items.appointment?.professional.id, undefined);
      if (order.items.appointment) dispatch(HeldTimeActionCreators.ended(order.items.appointment.id));
      dispatch(reloadAfterOrder(order));
      void dispatch(refreshAppointments());
      if (isPaidOrder(order) && !isFree(order)) {
        toasts.present({
          status: 'success',
          dismissible: true,
          title: checkoutTranslation('SUCCESS.CONFIRMED_PAYMENT'),
        });
      }
      return true;
    } catch (error) {
      LoggerService.error(error, { scope: 'endLostPayments', cartId: tried.id });
      if (!stored || !isCartRefusal(error)) return false;
      // The server has heard of the charge and will not take it. Its words say what becomes of the money.
      if (!isSameUser() || !(await unsettledPayments.forget(stored.items))) return true;
      const body = resolveErrorMessage(error, checkoutTranslation('API_ERRORS.GENERIC_PAYMENT'));
      toasts.present({ status: 'danger', dismissible: true, title: checkoutTranslation('API_ERRORS.TITLE'), body });
      return true;
    }
  };
}
