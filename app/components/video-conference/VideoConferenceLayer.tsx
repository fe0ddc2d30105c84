import { isUrgentCare } from 'app/navigation/inFront';
import { useCurrentRoute } from 'app/navigation/useCurrentRoute';
import { VideoConferenceImplementation } from 'app/platform/video-call/VideoConferenceImplementation';
import { cover } from 'app/utils/cover';
import { useLayoutEffect, useSyncExternalStore } from 'react';
import { CallScreen } from './CallScreen';
import { StartingCover } from './StartingCover';
import { useConferenceEvents } from './useConferenceEvents';
import { VideoConferenceInterface } from './VideoConferenceInterface';

/** What a video session lays over the whole app: a cover while it starts, then the call. */
export function VideoConferenceLayer() {
  const bridge = VideoConferenceImplementation.instance();
  const { isStarting, call } = useSyncExternalStore(bridge.subscribe, bridge.getState);
  useConferenceEvents(bridge);
  const isInUrgentCare = isUrgentCare(useCurrentRoute());

  const isInFront = isStarting || call !== undefined;
  useLayoutEffect(() => (isInFront ? cover.raise() : undefined), [isInFront]);

  return (
    <>
      {call && (
        <CallScreen call={call} isCovered={isStarting} onLeave={() => bridge.sendEvent({ type: 'ready-to-close' })} />
      )}
      <StartingCover isShown={isStarting} offersHelp={isInUrgentCare} onGiveUp={VideoConferenceInterface.giveUpStart} />
    </>
  );
}
