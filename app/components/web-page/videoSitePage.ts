import { inScript } from 'app/platform/web-page/inScript';

/** The states of the site's player, by the number that it reports. */
export const PLAYER_STATES = {
  '-1': 'unstarted',
  0: 'ended',
  1: 'playing',
  2: 'paused',
  3: 'buffering',
  5: 'video cued',
} as const;

export const playScript = (play: boolean) => `window.player?.${play ? 'playVideo' : 'pauseVideo'}?.(); true;`;

export const LEAVE_FULL_SCREEN = 'document.fullscreenElement && document.exitFullscreen(); true;';

/** A page that holds nothing but the video site's player, and posts what that reports. */
export function videoSitePage(videoId: string, scriptUrl: string): string {
  return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, #player { width: 100%; height: 100%; margin: 0; display: block; background: black; }</style>
<div id="player"></div>
<script>
  const tell = (message, state) => ReactNativeWebView.postMessage(JSON.stringify({ message, state }));
  window.onYouTubeIframeAPIReady = () => {
    window.player = new YT.Player('player', {
      videoId: ${inScript(videoId)},
      playerVars: { playsinline: 1, rel: 0, hl: 'pt' },
      events: {
        onReady: () => tell('ready'),
        // For a video that it may not play, the player shows the reason, and often a link to the site.
        onError: () => tell('ready'),
        onStateChange: ({ data }) => tell('state', data),
      },
    });
  };
  document.onfullscreenchange = () => tell('fullScreen', Boolean(document.fullscreenElement));
  // The site's script fetches a second one, which makes the player. Once the page has loaded, neither is still to come.
  addEventListener('load', () => window.YT?.Player || tell('failed'));
  document.head.append(Object.assign(document.createElement('script'), { src: ${inScript(scriptUrl)} }));
</script>`;
}
