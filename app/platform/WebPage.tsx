import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { record } from './recorder';
import { FRAME_BRIDGE, type FrameNote, type FrameOrder } from './web-page/FRAME_BRIDGE';
import type { IWebPageProps } from './web-page/IWebPageProps';
import { isWebAddress } from './web-page/isWebAddress';
import { mayFollow } from './web-page/mayFollow';

const ALLOWED = { autoplay: 'autoplay *; fullscreen *', call: 'camera *; microphone *; autoplay *; fullscreen *' };
/** No further windows, and no way to replace the app. */
const SANDBOX = 'allow-scripts allow-same-origin allow-forms';
const FRAME_STYLE = { flex: 1, minHeight: 0, width: '100%', border: 0 };

/** A web page inside the app. In the browser, scripts, messages and the link filter reach only pages with the bridge. */
export function WebPage(props: IWebPageProps) {
  const { source, style, testID } = props;
  const address = 'uri' in source ? source.uri : source.baseUrl;
  const html = 'html' in source ? source.html : undefined;
  const canLoad = html !== undefined || isWebAddress(address);
  return (
    <View style={[styles.page, style]} testID={testID}>
      {/* A new frame for each page, since a change of its address would enter the browser's history. */}
      {canLoad && <Frame key={`${address} ${html}`} {...props} address={address} html={html} />}
    </View>
  );
}

function Frame({ address, html, ref, ...props }: IWebPageProps & { address: string; html?: string }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visit = useRef({ url: address, hasArrived: false, isFirst: true });
  // A script may hold ids or a message, which a site that the page has moved on to must not read.
  const site = html === undefined ? address : location.origin;
  const send = (order: FrameOrder, to = site) => frame.current?.contentWindow?.postMessage(order, to);

  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => send({ bridge: 'run', script }),
    // A browser lets no page clear a frame's cache.
    clearCache: () => record('webPage', 'clearCache'),
  }));

  const reportStart = useEffectEvent(() => props.onLoadStart?.(address));
  const hear = useEffectEvent(({ source, origin, data: note }: MessageEvent<FrameNote | undefined>) => {
    if (source !== frame.current?.contentWindow) return;
    if (note?.bridge === 'message') {
      const isOwnText = html !== undefined && origin === location.origin && visit.current.url === address;
      props.onMessage?.({ text: note.text, sender: isOwnText ? address : origin });
    }
    if (note?.bridge === 'link' && mayFollow(note.url, props.onShouldStartLoadWithRequest)) {
      send({ bridge: 'go', url: note.url }, origin);
    }
    if (note?.bridge === 'arrived') {
      const url = isWebAddress(note.url) ? note.url : address;
      if (!visit.current.isFirst && url !== visit.current.url) props.onLoadStart?.(url);
      visit.current = { url, hasArrived: true, isFirst: false };
    }
  });

  useEffect(() => {
    addEventListener('message', hear);
    reportStart();
    return () => removeEventListener('message', hear);
  }, []);

  // A frame reports "load" for the browser's error page too, so a page that has said nothing is asked for once more.
  async function onLoad() {
    const { url, hasArrived } = visit.current;
    visit.current.hasArrived = false;
    const isThere = hasArrived || html !== undefined || (await canReach(url));
    if (!frame.current) return;
    if (isThere) props.onLoad?.();
    else props.onError?.({ description: 'The page could not be reached', code: -1, url });
    props.onLoadEnd?.();
  }

  return (
    <iframe
      ref={frame}
      title={props.accessibilityLabel}
      sandbox={SANDBOX}
      allow={props.media && ALLOWED[props.media]}
      scrolling={props.isFixed ? 'no' : undefined}
      style={FRAME_STYLE}
      onLoad={onLoad}
      {...(html === undefined ? { src: address } : { srcDoc: FRAME_BRIDGE + html })}
    />
  );
}

function canReach(url: string): Promise<boolean> {
  return fetch(url, { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
