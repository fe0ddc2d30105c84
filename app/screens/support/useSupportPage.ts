import { MyProfileAT } from 'app/analytics/trackers/MyProfileAT';
import { forgetOthers } from 'app/components/web-page/forgetOthers';
import { readPageMessage } from 'app/components/web-page/readPageMessage';
import { useScreenView } from 'app/components/web-page/useScreenView';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { I18n } from 'app/config/translations/I18n';
import { offerToPhone } from 'app/navigation/deep-links/offerToPhone';
import { SUPPORT_PAGE } from 'app/navigation/routes/support';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { os } from 'app/platform/os';
import type { WebPageHandle, WebPageMessage } from 'app/platform/web-page/IWebPageProps';
import { isSameOrigin } from 'app/platform/web-page/isSameOrigin';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { withQuery } from 'app/utils/withQuery';
import { useRef, useState } from 'react';

/** The page fetches its chat widget by itself, some time after it has loaded. */
const SETTLING_MS = 2000;

/**
 * Runs once the page's chat widget is there, which may be long after the page. What the page itself asks of the widget
 * waits in the same list.
 */
const withWidget = (script: string) => `(() => {
  function run() {
    const widget = window.HubSpotConversations;
    ${script}
  }
  if (window.HubSpotConversations) run();
  else (window.hsConversationsOnReady ??= []).push(run);
})();
true;`;

const FORGET_LAST_CHAT = withWidget('widget.clear({ resetWidget: true });');

const WATCH_WIDGET = withWidget(`
    if (window.isWidgetWatched) return;
    window.isWidgetWatched = true;
    const post = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
    post({ message: 'displayed' });
    for (const message of ['conversationStarted', 'conversationClosed']) {
      widget.on(message, ({ conversation }) => post({ message, conversationId: String(conversation.conversationId) }));
    }`);

export function useSupportPage() {
  const params = useRouteParams<typeof SUPPORT_PAGE>();
  const { title, baseUrl, themeColor } = useRemoteConfig(RemoteConfigKeys.SupportPageConfig);
  const address = baseUrl && withQuery(baseUrl, params);
  const userId = useAppSelector(sessionSelectorUserId);
  const pageRef = useRef<WebPageHandle>(null);
  // Only iPhones keep the page private. Elsewhere a visit first forgets the last chat, and what the site holds of others.
  const isPrivate = os.name === 'ios';
  const hasChat = useRef(false);
  const [isSettling, setIsSettling] = useState(false);
  useScreenView(SUPPORT_PAGE, params);

  function onLoad() {
    setIsSettling(true);
    // A page that a link in this one leads to keeps the chat of this visit.
    if (!isPrivate && !hasChat.current) pageRef.current?.injectJavaScript(FORGET_LAST_CHAT);
    setTimeout(() => {
      pageRef.current?.injectJavaScript(WATCH_WIDGET);
      setIsSettling(false);
    }, SETTLING_MS);
  }

  /** The support team sends links to other sites. Followed in this page, they would end the conversation. */
  function onShouldStartLoadWithRequest({ url }: { url: string }) {
    const isFollowedHere = !hasChat.current || isSameOrigin(url, address);
    if (!isFollowedHere) void offerToPhone(url);
    return isFollowedHere;
  }

  function onMessage(event: WebPageMessage) {
    const { message, conversationId } = readPageMessage(event, address ?? '') ?? {};
    if (message === 'displayed') {
      hasChat.current = true;
      MyProfileAT.supportChatDisplay();
    }
    if (message === 'conversationStarted') MyProfileAT.supportChatConversationStarted({ conversationId });
    if (message === 'conversationClosed') MyProfileAT.supportChatConversationClosed({ conversationId });
  }

  return {
    title: title || I18n.t('MY_PROFILE.HELP'),
    themeColor,
    address,
    isSettling,
    page: {
      ref: pageRef,
      firstScript: isPrivate ? undefined : forgetOthers(userId, address),
      onLoad,
      onError: () => setIsSettling(false),
      onShouldStartLoadWithRequest,
      onMessage,
    },
  };
}
