import type { Cart } from 'app/services/checkout/Cart';
import { selectedOption } from 'app/services/checkout/cartOptions';
import type { AppThunk } from 'app/store/AppThunk';
import { reloadPlansWithContent } from 'app/store/account/thunks/reloadPlans';
import { HeldTimeActionCreators } from 'app/store/appointments/HeldTimeActionCreators';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';

/**
 * The session's time is no longer held for a payment. A plan that was bought, or has given a credit, changes what the
 * search asks of the user and which contents open.
 */
export function reloadAfterOrder({ items, products, suggestedContent }: Cart): AppThunk {
  const { appointment, plan } = items;
  const isPlanInvolved = plan || selectedOption(products) || suggestedContent?.suggestion?.isSelected;
  return (dispatch) => {
    if (appointment) dispatch(HeldTimeActionCreators.ended(appointment.id));
    void dispatch(isPlanInvolved ? reloadPlansWithContent() : DashboardThunks.load(true));
  };
}
