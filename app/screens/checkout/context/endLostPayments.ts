import type { SearchProfessionalCardValue } from 'app/components/search-card-experiment/SearchProfessionalCardContext';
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
import { latestWins } from 'app/utils/latestWins';
import { oneAtATime } from 'app/utils/oneAtATime';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { checkoutTranslation } from '../checkoutTranslation';
import { isFree } from '../rules/paymentMethods';
import { describePurchase } from '../rules/productCards';
import { findStored, settlePayment } from './findOrder';
import { isPaidOrder } from './isPaidOrder';
import { reloadAfterOrder } from './reloadAfterOrder';
import { reportPurchase } from './reportPurchase';
import { tellRefusal } from './tellRefusal';
import { stripeSettings } from './useStripe';

type Experiment = SearchProfessionalCardValue['experiment'];

/** Several checkouts may have been left offline. Of two that finalized the same order the server would refuse one. */
const inTurn = oneAtATime();
const searches = latestWins();

/**
 * Brings payments to their end of which nothing was heard: the connection was lost, the phone has ended the app, or a
 * Pix is paid once its screen was closed. The money may be taken, and the time is held for minutes only, so this waits
 * for nobody to open the checkout again. The latest call asks on for all that came before it.
 */
export function endLostPayments(experiment: Experiment): AppThunk {
  return (dispatch) => {
    const search = searches.next();
    void askForSession(() =>
      inTurn(async () => {
        if (search.aborted) return true;
        const answers = (await unsettledPayments.findAll()).map((tried) => dispatch(endPayment(tried, experiment)));
        return (await Promise.all(answers)).every(Boolean);
      }),
    );
  };
}

/** False while there can still be an order, or nobody can tell. */
function endPayment(tried: TriedCart, experiment: Experiment): AppThunk<Promise<boolean>> {
  return async (dispatch) => {
    const isSameUser = watchSessionUser();
    let stored: Cart | undefined;
    try {
      stored = await findStored(tried);
      if (!stored) return true;
      await payments.start(stripeSettings(stored));
      const order = await settlePayment(tried, stored);
      if (typeof order === 'string') return order === 'unpaid';

      // The person may have pressed "pay" again meanwhile, and read there how it ended.
      if (!isSameUser() || !(await unsettledPayments.forget(order.items))) return true;
      reportPurchase(order, order.items.appointment?.professional.id, tried.from, experiment);
      if (order.items.appointment) dispatch(HeldTimeActionCreators.ended(order.items.appointment.id));
      dispatch(reloadAfterOrder(order));
      void dispatch(refreshAppointments());
      if (isPaidOrder(order) && !isFree(order)) {
        const title = checkoutTranslation('SUCCESS.CONFIRMED_PAYMENT');
        toasts.present({ status: 'success', dismissible: true, title, body: describePurchase(order) });
      }
      return true;
    } catch (error) {
      LoggerService.error(error, { scope: 'endLostPayments', cartId: tried.id });
      if (!stored || !isCartRefusal(error)) return false;
      // The server has heard of the charge and will not take it. Its words say what becomes of the money.
      if (await unsettledPayments.drop(tried)) tellRefusal(stored, error);
      return true;
    }
  };
}
