import type { Cart } from 'app/services/checkout/Cart';
import type { AppThunk } from 'app/store/AppThunk';
import { reloadAfterSessionChange, reloadPlansWithContent } from 'app/store/account/thunks/reloadPlans';
import { HeldTimeActionCreators } from 'app/store/appointments/HeldTimeActionCreators';

/** The session's time is no longer held for a payment. A plan that was bought opens contents, too. */
export function reloadAfterOrder({ items, suggestedContent }: Cart): AppThunk {
  const { appointment, plan } = items;
  const isPlanBought = plan || suggestedContent?.suggestion?.isSelected;
  return (dispatch) => {
    if (appointment) dispatch(HeldTimeActionCreators.ended(appointment.id));
    dispatch(isPlanBought ? reloadPlansWithContent() : reloadAfterSessionChange());
  };
}
