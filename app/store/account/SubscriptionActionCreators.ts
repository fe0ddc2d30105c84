import type { Subscription } from 'app/services/account/Subscription';
import { asyncActions } from 'app/store/asyncActions';
import { SubscriptionActions } from './SubscriptionActions';

const nothing = () => ({});
const companyPlan = (corporate: Subscription) => ({ corporate });

export const SubscriptionActionCreators = {
  generic: {
    list: asyncActions('GET_SUBSCRIPTIONS', (corporate: Subscription[], periodically: Subscription[]) => ({
      corporate,
      periodically,
    })),
    cancel: asyncActions('CANCEL_SUBSCRIPTION', nothing),
    reactivate: asyncActions('REACTIVATE_SUBSCRIPTION', nothing),
  },
  corporate: {
    get: asyncActions('GET_CORPORATE_SUBSCRIPTION', (model: Subscription) => ({ model })),
    add: asyncActions('ADD_CORPORATE_SUBSCRIPTIONS', companyPlan),
    activate: asyncActions('ACTIVATE_CORPORATE_SUBSCRIPTIONS', companyPlan),
    terms: asyncActions('ACCEPT_PAYROLL_CORPORATE_SUBSCRIPTIONS', companyPlan),
  },
  referral: {
    activate: {
      request: (signUpCode: string, validationCode?: string) => ({
        type: SubscriptionActions.ACTIVATE_REFERRAL_CODE_SUBSCRIPTION_REQUEST,
        activateReferralCode: { signUpCode, validationCode },
        referralCodeOpenedAt: Date.now(),
      }),
      success: () => ({ type: SubscriptionActions.ACTIVATE_REFERRAL_CODE_SUBSCRIPTION_SUCCESS, payload: {} }),
      failure: () => ({ type: SubscriptionActions.ACTIVATE_REFERRAL_CODE_SUBSCRIPTION_FAILURE, payload: {} }),
    },
  },
  modal: {
    show: () => ({ type: SubscriptionActions.WARN_ABOUT_SUBSCRIPTION_ACTIVATION, payload: {} }),
    dismiss: () => ({ type: SubscriptionActions.DISMISS_SUBSCRIPTION_ACTIVATION_WARNING, payload: {} }),
  },
};
