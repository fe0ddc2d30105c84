import { I18n } from 'app/config/translations/I18n';
import type { Subscription } from 'app/services/account/Subscription';
import { SubscriptionApi } from 'app/services/account/SubscriptionApi';
import { forSameUser } from 'app/services/session/forSameUser';
import type { AppThunk } from 'app/store/AppThunk';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { displayOk } from 'app/store/feedback/feedbackActionCreators';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { reloadPlans } from './reloadPlans';

const { get, add, activate, terms } = SubscriptionActionCreators.corporate;

/** `onDone` runs only when the plan has become active, here and in the other thunks of this file. */
export function subscribeCorporate(signUpCode: string, onDone?: () => void): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(add.request());
    await forSameUser(SubscriptionApi.subscribeCorporateSubscriptions(signUpCode), {
      onAnswer(plan) {
        dispatch(add.success(plan));
        dispatch(afterPlanChange(plan, onDone));
        void dispatch(LibraryThunks.loadLibrary());
      },
      onFailure: (error) => dispatch(add.failure(error)),
    });
  };
}

export function activateCorporate(id: string, partnerId: string, onDone?: () => void): AppThunk<Promise<void>> {
  return advancePlan(activate, () => SubscriptionApi.activeCorporateSubscriptions(id, partnerId), onDone);
}

export function acceptTermsCorporate(id: string, onDone?: () => void): AppThunk<Promise<void>> {
  return advancePlan(terms, () => SubscriptionApi.acceptTerms(id), onDone);
}

export function getCorporateById(id: string): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(get.request());
    await forSameUser(SubscriptionApi.getCorporateSubscription(id), {
      onAnswer: (plan) => dispatch(get.success(plan)),
      onFailure: (error) => dispatch(get.failure(error)),
    });
  };
}

function advancePlan(
  actions: typeof activate | typeof terms,
  send: () => Promise<Subscription>,
  onDone?: () => void,
): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(actions.request());
    await forSameUser(send(), {
      onAnswer(plan) {
        dispatch(actions.success(plan));
        dispatch(afterPlanChange(plan, onDone));
      },
      onFailure: (error) => dispatch(actions.failure(error)),
    });
  };
}

function afterPlanChange({ active, plan }: Subscription, onDone?: () => void): AppThunk {
  return (dispatch) => {
    if (active && onDone) {
      dispatch(displayOk(I18n.t('SUBSCRIPTIONS.SUCCESS_ACTIVATED', { plan: plan.name })));
      void dispatch(DashboardThunks.load(true));
      onDone();
    }
    void dispatch(reloadPlans());
  };
}
