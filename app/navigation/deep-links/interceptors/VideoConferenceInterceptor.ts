import type { DeeplinkInterceptor } from './DeeplinkInterceptor';

/**
 * The place in the chain for starting a video session, and for answering "handled" once it has.
 * The app has no video sessions yet, so a session link opens nothing.
 */
export const VideoConferenceInterceptor: DeeplinkInterceptor = {
  onDeepLink: ({ route }) => route,
};
