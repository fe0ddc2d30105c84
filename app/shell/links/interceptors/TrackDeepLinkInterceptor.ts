import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import { LoggerService } from 'app/config/logging/LoggerService';
import { ADMIN_LOGIN_SCREEN } from 'app/navigation/routes/auth';
import { VoucherService } from 'app/services/vouchers/VoucherService';
import { activateSubscribeReferralCode } from 'app/store/account/thunks/activateSubscribeReferralCode';
import { OnboardingActionCreator } from 'app/store/onboarding/OnboardingActionCreator';
import { storeRef } from 'app/store/storeRef';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';

/** Acts on the query keys that campaigns may add to any link. */
export const TrackDeepLinkInterceptor: DeeplinkInterceptor = {
  onDeepLink({ route, query }) {
    const { eventName, ...eventParams } = query;
    const { promo, referralCode, validationCode } = query;

    // The query of the support login is a staff member's e-mail and password.
    if (eventName?.trim()) EventsAnalytics.trackEvent(eventName, route?.name === ADMIN_LOGIN_SCREEN ? {} : eventParams);
    if (promo?.trim()) VoucherService.setPreloadedVoucher(promo).catch((error) => LoggerService.error(error));
    if (referralCode?.trim()) {
      storeRef.dispatch(activateSubscribeReferralCode({ signUpCode: referralCode, validationCode }));
    }
    storeRef.dispatch(OnboardingActionCreator.setDone());
    return route;
  },
};
