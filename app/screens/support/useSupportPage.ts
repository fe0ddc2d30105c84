import { MyProfileAT } from 'app/analytics/trackers/MyProfileAT';
import { readPageMessage } from 'app/components/web-page/readPageMessage';
import { useScreenView } from 'app/components/web-page/useScreenView';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { I18n } from 'app/config/translations/I18n';
import { SUPPORT_PAGE } from 'app/navigation/routes/support';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { os } from 'app/platform/os';
import type { WebPageHandle, WebPageMessage } from 'app/platform/web-page/IWebPageProps';
import { withQuery } from 'app/utils/withQuery';
import { useRef, useState } from 'react';

/** The page fetches its chat widget by itself, some time after it has loaded. */
const SETTLING_MS = 2000;

/** Only iPhones keep the page private. Elsewhere the widget would show the last person's chat to the next one. */
const FORGET_LAST_CHAT = `(() => {
  const forget = () => window.HubSpotConversations.clear({ resetWidget: true });
  if (window.HubSpotConversations) forget();
  else window.hsConversationsOnReady = [forget];
})();
true;`;

const WATCH_WIDGET = `(() => {
  const widget = window.HubSpotConversations;
  if (!widget || window.isWidgetWatched) return;
  window.isWidgetWatched = true;
  const post = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
  post({ message: 'displayed' });
  for (const message of ['conversationStarted', 'conversationClosed']) {
    widget.on(message, ({ conversation }) => post({ message, conversationId: String(conversation.conversationId) }));
  }
})();
true;`;

export function useSupportPage() {
  const params = useRouteParams<typeof SUPPORT_PAGE>();
  const { title, baseUrl, themeColor } = useRemoteConfig(RemoteConfigKeys.SupportPageConfig);
  const address = baseUrl && withQuery(baseUrl, params);
  const pageRef = useRef<WebPageHandle>(null);
  // Links inside the page keep the chat of this visit.
  const hasForgotten = useRef(false);
  const [isSettling, setIsSettling] = useState(false);
  useScreenView(SUPPORT_PAGE, params);

  function onLoad() {
    setIsSettling(true);
    setTimeout(() => {
      if (os.name !== 'ios' && !hasForgotten.current) pageRef.current?.injectJavaScript(FORGET_LAST_CHAT);
      hasForgotten.current = true;
      pageRef.current?.injectJavaScript(WATCH_WIDGET);
      setIsSettling(false);
    }, SETTLING_MS);
  }

  function onMessage(event: WebPageMessage) {
    const { message, conversationId } = readPageMessage(event, address ?? '') ?? {};
    if (message === 'displayed') MyProfileAT.supportChatDisplay();
    if (message === 'conversationStarted') MyProfileAT.supportChatConversationStarted({ conversationId });
    if (message === 'conversationClosed') MyProfileAT.supportChatConversationClosed({ conversationId });
  }

  return {
    title: title || I18n.t('MY_PROFILE.HELP'),
    themeColor,
    address,
    pageRef,
    isSettling,
    onLoad,
    onError: () => setIsSettling(false),
    onMessage,
  };
}
