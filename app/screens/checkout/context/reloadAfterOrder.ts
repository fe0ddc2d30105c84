import type { Cart } from 'app/services/checkout/Cart';
import type { AppThunk } from 'app/store/AppThunk';
import { reloadAfterSessionChange, reloadPlansWithContent } from 'app/store/account/thunks/reloadPlans';
import { HeldTimeActionCreators } from 'app/store/appointments/HeldTimeActionCreators';

/** Loads anew what an order changes: the session's time is no longer held, and a bought plan also opens contents. */
export function reloadAfterOrder({ items, suggestedContent }: Cart): AppThunk {
  const { appointment, plan } = items;
  const isPlanBought = plan || suggestedContent?.suggestion?.isSelected;
  return (dispatch) => {
    if (appointment) dispatch(HeldTimeActionCreators.ended(appointment.id));
    dispatch(isPlanBought ? reloadPlansWithContent() : reloadAfterSessionChange());
  };
}
