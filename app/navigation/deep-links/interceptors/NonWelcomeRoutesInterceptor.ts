import { authGateScreens } from 'app/navigation/deep-links/authGateScreens';
import { welcomeScreens } from 'app/navigation/deep-links/welcomeScreens';
import { STORYBOOK_SCREEN } from 'app/navigation/routes/storybook';
import { storeAwaitHasValue } from 'app/store/storeAwaitHasValue';
import { welcomeSelectorInWelcomeFlow } from 'app/store/welcome/welcomeSelectors';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';

const WELCOME_PATHS = [...Object.values(welcomeScreens), ...Object.values(authGateScreens)];

/** Holds a link into the app until the user has left the welcome flow, however long that takes. */
export const NonWelcomeRoutesInterceptor: DeeplinkInterceptor = {
  async onDeepLink({ mappedUrl, route }) {
    const needsNoSession = route?.name === STORYBOOK_SCREEN || WELCOME_PATHS.some((path) => mappedUrl.includes(path));
    if (!needsNoSession) await storeAwaitHasValue(welcomeSelectorInWelcomeFlow, false);
    return route;
  },
};
