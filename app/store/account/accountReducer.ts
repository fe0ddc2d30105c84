import { rerunFeatureFlags } from 'app/config/feature-flags/rerunFeatureFlags';
import type { Subscription } from 'app/services/account/Subscription';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { AccountState } from './AccountState';
import type * as accountActionCreators from './accountActionCreators';
import type { SubscriptionActionCreators } from './SubscriptionActionCreators';

type AccountAction = ActionOf<typeof accountActionCreators> | ActionOf<typeof SubscriptionActionCreators>;

const FLAGS_DELAY_MS = 500;
const LOADING = { isLoading: true };
const SUCCEEDED = { isLoading: false, error: undefined };

export const initialState: AccountState = {
  session: { isLoading: false, emailAlreadyExists: false },
  subscriptions: { isLoading: false, isCancelling: false },
  corporateSubscriptions: { isLoading: false, warnAboutSubscriptionActivation: false },
  suggestedPlan: { isLoading: false },
};

export const accountRootReducer = createReducer<AccountState, AccountAction>(initialState, {
  LOG_IN_REQUEST: (state) => withSession(state, { isLoading: true, emailAlreadyExists: false }),
  LOG_IN_SUCCESS: (state, { payload }) => withSession(state, { ...SUCCEEDED, data: payload }),
  LOG_IN_FAILURE: (state, { error, errorCode }) => withSession(state, { isLoading: false, error, errorCode }),
  LOG_IN_REQUEST_FAILURE: (state) => withSession(state, { isLoading: false, error: true }),
  INVALID_LOGIN_CREDENTIALS: (state, { errorCode }) => withSession(state, { isLoading: false, errorCode }),

  REGISTER_SUCCESS: (state, { payload }) => withSession(state, { ...SUCCEEDED, data: payload, newAccount: true }),
  SIGNUP_EMAIL_ALREADY_EXISTS: (state) => withSession(state, { isLoading: false, emailAlreadyExists: true }),
  RESTORE_NEW_ACCOUNT_FLAG: (state) => withSession(state, { newAccount: false }),
  ACTIVATE_CONTACT_ID: (state, { activateContactId }) => ({ ...state, activateContactId }),

  RESTORE_SESSION_REQUEST: (state) => withSession(state, LOADING),
  RESTORE_SESSION_SUCCESS: (state, { payload }) => withSession(state, { ...SUCCEEDED, data: payload }),
  RESTORE_SESSION_FAILURE: (state, { error }) => withSession(state, { isLoading: false, error }),
  REFRESH_SESSION_SUCCESS: (state, { payload }) => withSession(state, payload),
  // This also runs when a visitor leaves the sign-in. Then the code from their link is kept for their next sign-in.
  LOG_OUT_CLEANUP_SUCCESS: ({ session, activateReferralCode, referralCodeOpenedAt }) =>
    session.data ? initialState : { ...initialState, activateReferralCode, referralCodeOpenedAt },

  GET_ACCOUNT_DATA_SUCCESS: (state, { payload }) => withSession(state, { profile: payload }),
  UPDATE_ACCOUNT_DATA_SUCCESS: (state, { payload }) => withSession(state, { profile: payload }),

  GET_SUBSCRIPTIONS_REQUEST: (state) => withCorporate(withPeriodic(state, LOADING), LOADING),
  GET_SUBSCRIPTIONS_SUCCESS: (state, { payload }) => {
    // Some flags depend on the plans. Their rules read the store, which holds the new ones only after this returns.
    setTimeout(rerunFeatureFlags, FLAGS_DELAY_MS);
    const next = withPeriodic(state, { ...SUCCEEDED, data: payload.periodically });
    return withCorporate(next, { ...SUCCEEDED, data: payload.corporate });
  },
  GET_SUBSCRIPTIONS_FAILURE: (state, action) => failCorporate(failPeriodic(state, action), action),

  CANCEL_SUBSCRIPTION_REQUEST: (state) => withPeriodic(withoutFetchedPlan(state), { isCancelling: true }),
  CANCEL_SUBSCRIPTION_SUCCESS: (state) =>
    withPeriodic(withoutFetchedPlan(state), { isCancelling: false, error: undefined }),
  CANCEL_SUBSCRIPTION_FAILURE: (state, { error }) =>
    withPeriodic(withoutFetchedPlan(state), { isCancelling: false, error }),

  REACTIVATE_SUBSCRIPTION_REQUEST: (state) => withPeriodic(state, LOADING),
  REACTIVATE_SUBSCRIPTION_SUCCESS: (state) => withPeriodic(withoutFetchedPlan(state), SUCCEEDED),
  REACTIVATE_SUBSCRIPTION_FAILURE: (state, action) => failPeriodic(withoutFetchedPlan(state), action),

  GET_CORPORATE_SUBSCRIPTION_REQUEST: (state) => withCorporate(withoutFetchedPlan(state), LOADING),
  GET_CORPORATE_SUBSCRIPTION_SUCCESS: (state, { payload }) =>
    withCorporate({ ...state, activateSubscription: payload.model }, { isLoading: false }),
  GET_CORPORATE_SUBSCRIPTION_FAILURE: (state, action) => failCorporate(withoutFetchedPlan(state), action),

  ADD_CORPORATE_SUBSCRIPTIONS_REQUEST: (state) => withCorporate(state, LOADING),
  ADD_CORPORATE_SUBSCRIPTIONS_SUCCESS: (state, { payload }) =>
    withCorporate(state, { ...SUCCEEDED, data: [...(state.corporateSubscriptions.data ?? []), payload.corporate] }),
  ADD_CORPORATE_SUBSCRIPTIONS_FAILURE: failCorporate,

  ACTIVATE_CORPORATE_SUBSCRIPTIONS_REQUEST: (state) => withCorporate(state, LOADING),
  ACTIVATE_CORPORATE_SUBSCRIPTIONS_SUCCESS: (state, { payload }) => replaceCompanyPlan(state, payload.corporate),
  ACTIVATE_CORPORATE_SUBSCRIPTIONS_FAILURE: failCorporate,

  ACCEPT_PAYROLL_CORPORATE_SUBSCRIPTIONS_REQUEST: (state) => withCorporate(state, LOADING),
  ACCEPT_PAYROLL_CORPORATE_SUBSCRIPTIONS_SUCCESS: (state, { payload }) => replaceCompanyPlan(state, payload.corporate),
  ACCEPT_PAYROLL_CORPORATE_SUBSCRIPTIONS_FAILURE: failCorporate,

  ACTIVATE_REFERRAL_CODE_SUBSCRIPTION_REQUEST: (state, { activateReferralCode, referralCodeOpenedAt }) => ({
    ...state,
    activateReferralCode,
    referralCodeOpenedAt,
  }),
  ACTIVATE_REFERRAL_CODE_SUBSCRIPTION_SUCCESS: (state) => ({ ...state, activateReferralCode: undefined }),
  ACTIVATE_REFERRAL_CODE_SUBSCRIPTION_FAILURE: (state) => ({ ...state, activateReferralCode: undefined }),

  WARN_ABOUT_SUBSCRIPTION_ACTIVATION: (state) => withCorporate(state, { warnAboutSubscriptionActivation: true }),
  DISMISS_SUBSCRIPTION_ACTIVATION_WARNING: (state) => withCorporate(state, { warnAboutSubscriptionActivation: false }),
});

function withSession(state: AccountState, changes: Partial<AccountState['session']>): AccountState {
  return { ...state, session: { ...state.session, ...changes } };
}

function withPeriodic(state: AccountState, changes: Partial<AccountState['subscriptions']>): AccountState {
  return { ...state, subscriptions: { ...state.subscriptions, ...changes } };
}

function withCorporate(state: AccountState, changes: Partial<AccountState['corporateSubscriptions']>): AccountState {
  return { ...state, corporateSubscriptions: { ...state.corporateSubscriptions, ...changes } };
}

function withoutFetchedPlan(state: AccountState): AccountState {
  return { ...state, activateSubscription: undefined };
}

function failPeriodic(state: AccountState, { error }: { error: unknown }): AccountState {
  return withPeriodic(state, { isLoading: false, error });
}

function failCorporate(state: AccountState, { error }: { error: unknown }): AccountState {
  return withCorporate(state, { isLoading: false, error });
}

function replaceCompanyPlan(state: AccountState, changed: Subscription): AccountState {
  const data = (state.corporateSubscriptions.data ?? []).map((plan) => (plan.id === changed.id ? changed : plan));
  return withCorporate(withoutFetchedPlan(state), { ...SUCCEEDED, data });
}
