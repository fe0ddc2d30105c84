import { VideoConferenceAT } from 'app/components/video-conference/VideoConferenceAT';
import { VideoConferenceInterface } from 'app/components/video-conference/VideoConferenceInterface';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';

const SESSION = /^\/?session\/([^?]+)/i;

/** A session's link starts its call, and opens no screen. */
export const VideoConferenceInterceptor: DeeplinkInterceptor = {
  async onDeepLink({ path, route }) {
    const roomId = path.match(SESSION)?.[1];
    if (!roomId) return route;
    VideoConferenceAT.start(roomId);
    // A failed start has told the person and the log itself.
    await VideoConferenceInterface.startCall(roomId).catch(() => {});
    return 'handled';
  },
};
