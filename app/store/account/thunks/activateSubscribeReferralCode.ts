import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { SubscriptionApi } from 'app/services/account/SubscriptionApi';
import { serverTextOf } from 'app/services/serverTextOf';
import { forSameUser } from 'app/services/session/forSameUser';
import type { AppThunk } from 'app/store/AppThunk';
import type { AccountState, ReferralCode } from 'app/store/account/AccountState';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { reloadPlans } from './reloadPlans';

const { activate } = SubscriptionActionCreators.referral;
/** The next morning, whoever signs in on this phone may be somebody else. */
const WAITING_TIME_MS = 8 * 60 * 60_000;

function findWaitingCode({ activateReferralCode, referralCodeOpenedAt = 0 }: AccountState): ReferralCode | undefined {
  return Date.now() - referralCodeOpenedAt < WAITING_TIME_MS ? activateReferralCode : undefined;
}

/**
 * The code stays pending until the server has answered, so a visitor's code can be sent again after the sign-in: that is
 * the one without a `code`. `onRefused` is for a code that the user has typed. One that came with a friend's invitation
 * may name no plan at all.
 */
export function activateSubscribeReferralCode(
  code?: ReferralCode,
  onRefused?: (serverText?: string) => void,
): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { signUpCode, validationCode } = code ?? findWaitingCode(getState().account) ?? {};
    if (!signUpCode) return;

    dispatch(activate.request(signUpCode, validationCode));
    await forSameUser(SubscriptionApi.addCorporateSubscription(signUpCode, validationCode), {
      onAnswer() {
        dispatch(activate.success());
        void dispatch(reloadPlans());
        void dispatch(DashboardThunks.load(true));
        void dispatch(LibraryThunks.loadLibrary());
      },
      onFailure(error) {
        if (!(error instanceof HttpRequestError) || error.statusCode === 0) return;
        dispatch(activate.failure());
        onRefused?.(serverTextOf(error));
      },
    });
  };
}
