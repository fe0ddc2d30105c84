import { WebPage } from 'app/platform/WebPage';
import type { WebPageMessage } from 'app/platform/web-page/IWebPageProps';
import { isSameOrigin } from 'app/platform/web-page/isSameOrigin';
import { callPage } from './callPage';
import {
  PAGE_EVENTS,
  VideoConferenceImplementation,
  type VideoConferenceOptions,
} from './VideoConferenceImplementation';

interface VideoConferenceProps {
  call: VideoConferenceOptions;
  accessibilityLabel: string;
  /** Shown until the server's page appears. */
  waitingText: string;
}

/** The call itself: the video server's iframe API in a web page. Its events go to the bridge. */
export function NativeVideoConference({ call, accessibilityLabel, waitingText }: VideoConferenceProps) {
  const bridge = VideoConferenceImplementation.instance();

  function onMessage({ text, sender }: WebPageMessage) {
    const type = PAGE_EVENTS.find((known) => known === text);
    if (type && isSameOrigin(sender, call.serverUrl)) bridge.sendEvent({ type });
  }

  return (
    <WebPage
      key={call.room}
      source={{ html: callPage(call, waitingText), baseUrl: call.serverUrl }}
      accessibilityLabel={accessibilityLabel}
      media="call"
      isFixed
      onShouldStartLoadWithRequest={({ url }) => isSameOrigin(url, call.serverUrl)}
      onError={() => bridge.sendEvent({ type: 'conference-failed' })}
      onMessage={onMessage}
      testID="VideoConference-page"
    />
  );
}
