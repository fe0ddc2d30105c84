import { PlayerController } from 'app/components/content/PlayerController';
import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useBackKey } from 'app/hooks/useBackKey';
import { useIsScreenInFront } from 'app/hooks/useIsScreenInFront';
import { urlOpener } from 'app/platform/urlOpener';
import { WebPage } from 'app/platform/WebPage';
import type { WebPageHandle, WebPageMessage } from 'app/platform/web-page/IWebPageProps';
import { isSameOrigin } from 'app/platform/web-page/isSameOrigin';
import { AnchorButton } from 'mobile-ui/buttons/AnchorButton';
import { Color } from 'mobile-ui/colors/Color';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageSpinner } from './PageSpinner';
import { readPageMessage } from './readPageMessage';
import { LEAVE_FULL_SCREEN, PLAYER_STATES, playScript, videoSitePage } from './videoSitePage';

type VideoSiteState = (typeof PLAYER_STATES)[keyof typeof PLAYER_STATES];

interface IVideoSitePlayerProps {
  videoId: string;
  width: number;
  height: number;
  /** Each change starts or pauses the video. The player's own controls work either way. */
  play?: boolean;
  borderRadius?: number;
  /** When absent: "software" until the player is ready, since Android may crash on a hardware layer that slides in. */
  androidLayerType?: 'software' | 'hardware';
  onReady?: () => void;
  onChangeState?: (state: VideoSiteState) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Plays a video of the video site inside the app. */
export function VideoSitePlayer(props: IVideoSitePlayerProps) {
  return <Player key={props.videoId} {...props} />;
}

function Player({ videoId, width, height, play = false, borderRadius, ...props }: IVideoSitePlayerProps) {
  const t = useTranslation('WEB_PAGE');
  const tUtils = useTranslation('UTILS');
  const page = useRef<WebPageHandle>(null);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const isReady = status === 'ready';
  const [isFullScreen, setIsFullScreen] = useState(false);
  const isInFront = useIsScreenInFront();
  // The video site plays only inside a page that has an address.
  const baseUrl = Environment.APP_URL_WEB;

  useEffect(() => {
    if (isReady) page.current?.injectJavaScript(playScript(play));
  }, [play, isReady]);

  // Otherwise the video would be heard on the next screen, and in a call.
  useEffect(() => {
    if (!isInFront) page.current?.injectJavaScript(playScript(false));
  }, [isInFront]);

  useBackKey(() => {
    setIsFullScreen(false);
    page.current?.injectJavaScript(LEAVE_FULL_SCREEN);
    return true;
  }, isFullScreen);

  function onMessage(event: WebPageMessage) {
    const { message, state } = readPageMessage(event, baseUrl) ?? {};
    if (message === 'failed') setStatus('failed');
    if (message === 'ready') {
      setStatus('ready');
      props.onReady?.();
    }
    if (message === 'fullScreen') setIsFullScreen(state === true);
    const name = Object.entries(PLAYER_STATES).find(([code]) => code === String(state))?.[1];
    if (message !== 'state' || !name) return;
    if (name === 'playing') PlayerController.stop();
    props.onChangeState?.(name);
  }

  // The player's logo and title lead to the site, which has no room in this small frame.
  function keepToPlayer({ url }: { url: string }) {
    if (isSameOrigin(url, baseUrl)) return true;
    urlOpener.open(url).catch((error) => LoggerService.warning(error, { scope: 'VideoSitePlayer' }));
    return false;
  }

  return (
    <View style={[styles.frame, { width, height, borderRadius }, props.style]} testID={props.testID}>
      {status === 'failed' ? (
        <View style={styles.failure}>
          <Text.Body2>{t('VIDEO_FAILED')}</Text.Body2>
          <AnchorButton text={tUtils('RETRY_BUTTON')} onPress={() => setStatus('loading')} />
        </View>
      ) : (
        <WebPage
          ref={page}
          source={{ html: videoSitePage(videoId, Environment.VIDEO_SITE_SCRIPT_URL), baseUrl }}
          accessibilityLabel={t('VIDEO')}
          media="autoplay"
          isCovered={!isInFront}
          isFixed
          androidLayerType={props.androidLayerType ?? (isReady ? 'hardware' : 'software')}
          onShouldStartLoadWithRequest={keepToPlayer}
          onMessage={onMessage}
        />
      )}
      {status === 'loading' && <PageSpinner />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: Color.Background[200] },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
