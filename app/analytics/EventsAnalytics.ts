import { productAnalytics } from 'app/platform/productAnalytics';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { EventParams } from './ActionTrackerEvent';
import { buildScreenEvent } from './buildScreenEvent';
import { devConsole } from './devConsole';
import { InsiderTracker } from './engagement/InsiderTracker';
import { fireAndForget } from './fireAndForget';
import { logFacebookPurchase } from './logFacebookPurchase';
import { sendEvent } from './sendEvent';
import { UsersAnalytics } from './user/UsersAnalytics';

type SendEvent = (name: string, params: EventParams) => void;

const FIREBASE_FAILURE = '🐞 error tracking firebase analytics';
const FACEBOOK_FAILURE = '🐞 error tracking facebook app events logger';

function trackEvent(name: string, params?: EventParams): void {
  fireAndForget(
    () => sendEvent.toFirebase(name, params),
    (error) => devConsole(FIREBASE_FAILURE, error, name, params),
  );
}

function trackScreenView(screenName: string | undefined, routeParams?: object): void {
  const traceFailure = (error: unknown) => devConsole(FIREBASE_FAILURE, error, screenName);
  fireAndForget(identifySignedInUser, traceFailure);
  if (!screenName) return;

  fireAndForget(() => productAnalytics.logScreenView({ screenClass: screenName, screenName }), traceFailure);
  const { name, params } = buildScreenEvent(screenName, routeParams);
  trackEvent(name, params);
  InsiderTracker.trackScreen(name, params);
}

async function identifySignedInUser(): Promise<void> {
  const userId = VelmoriApiAdapter.currentUserId;
  if (userId) await UsersAnalytics.setProperties({ id_user: userId });
}

function trackFacebookEvent(name: string, params?: EventParams): void {
  fireAndForget(
    () => sendEvent.toFacebook(name, params),
    (error) => devConsole(FACEBOOK_FAILURE, error, name, params),
  );
}

function trackFacebookPurchaseEvent(name: string, params: EventParams = {}): void {
  trackFacebookEvent(name, params);
  fireAndForget(
    () => logFacebookPurchase(params),
    (error) => devConsole(FACEBOOK_FAILURE, error, name, params),
  );
}

function trackUserSignup(send: SendEvent = trackEvent): void {
  send('signup', { method: 'email' });
}

function trackUserLogin(send: SendEvent = trackEvent, method = 'email'): void {
  send('login', { method });
}

/** Events that go out as they are named: the black list and the naming rules of `ActionTracker` do not apply. */
export const EventsAnalytics = {
  trackScreenView,
  trackEvent,
  trackFacebookEvent,
  trackFacebookPurchaseEvent,
  trackUserSignup,
  trackUserLogin,
};
