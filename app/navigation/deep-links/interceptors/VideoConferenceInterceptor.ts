import type { DeeplinkInterceptor } from './DeeplinkInterceptor';

/** The place in the chain for starting a video session. The app has none yet, so a session link opens nothing. */
export const VideoConferenceInterceptor: DeeplinkInterceptor = {
  onDeepLink: ({ route }) => route,
};
