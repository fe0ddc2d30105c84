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
/** How long a code waits for its owner to sign in. After that, it might go to another person who uses this phone. */
const WAITING_TIME_MS = 8 * 60 * 60_000;

function findWaitingCode({ activateReferralCode, referralCodeOpenedAt = 0 }: AccountState): ReferralCode | undefined {
  return Date.now() - referralCodeOpenedAt < WAITING_TIME_MS ? activateReferralCode : undefined;
}

/**
 * Sends `code`, which stays pending until the server has answered. Without `code` it sends the pending one, for a
 * visitor who has signed in since. `onRefused` is for a code that the user has typed: a friend's invitation may bring
 * one that names no plan, which is no error.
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
