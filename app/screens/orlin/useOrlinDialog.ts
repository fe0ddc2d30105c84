import { useRequest } from 'app/components/requests/useRequest';
import { fetchIdToken } from 'app/components/web-page/fetchIdToken';
import { forgetOthers } from 'app/components/web-page/forgetOthers';
import { useScreenView } from 'app/components/web-page/useScreenView';
import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { I18n } from 'app/config/translations/I18n';
import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { openLink } from 'app/navigation/deep-links/openLink';
import type { OrlinRoutes } from 'app/navigation/routes/orlin';
import { useSeparateTrackerRouteParams } from 'app/navigation/tracker-params/useSeparateTrackerRouteParams';
import { useSystemAlert } from 'app/navigation/useSystemAlert';
import type { WebPageError } from 'app/platform/web-page/IWebPageProps';
import { isSameOrigin } from 'app/platform/web-page/isSameOrigin';
import { isWebAddress } from 'app/platform/web-page/isWebAddress';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useState } from 'react';
import { dialogAddress, withoutToken } from './orlinAddresses';
import { useOrlinClearCache } from './useOrlinClearCache';

export function useOrlinDialog() {
  const { params, mergedParams } = useSeparateTrackerRouteParams<typeof OrlinRoutes.DialogPage>();
  const userId = useAppSelector(sessionSelectorUserId);
  const showAlert = useSystemAlert();
  const token = useRequest(fetchIdToken, [userId], { scope: 'OrlinMainChat.token' });
  const config = useRemoteConfig(RemoteConfigKeys.OrlinDialogPageUrl, null, false);
  const [random] = useState(Math.random);
  const [hasEnded, setHasEnded] = useState(false);
  const [loadedAddress, setLoadedAddress] = useState<string>();
  useScreenView('ORLIN_MAIN_CHAT', mergedParams);

  const site = Environment.APP_URL_WEB;
  const isPreparing = token.isLoading || config.loading;
  const address =
    !isPreparing && token.data && isWebAddress(config.value)
      ? dialogAddress({ page: config.value, site, params, token: token.data, random })
      : undefined;
  // New parameters load the page anew. A reset among them waits for the new page: the old one is about to go.
  const hasPage = address !== undefined && loadedAddress === address;
  const { webViewRef, onClearOrlinConversation } = useOrlinClearCache(params, hasPage);

  function onShouldStartLoadWithRequest({ url }: { url: string }) {
    if (url === address || !isSameOrigin(url, site)) return true;
    openLink(Deeplinks.ForcedUniversalLink, { url: withoutToken(url) }).catch((error: unknown) => {
      showAlert(I18n.t('ORLIN.LINK_ERROR.TITLE'), I18n.t('ORLIN.LINK_ERROR.BODY'));
      LoggerService.error(error, { scope: 'OrlinMainChat.openLink' });
    });
    return false;
  }

  const failure = userId ? 'failed' : 'signed-out';
  return {
    status: isPreparing || address ? 'open' : failure,
    address,
    isLoading: isPreparing || (address !== undefined && !hasEnded),
    retry: token.reload,
    onClearOrlinConversation,
    page: {
      ref: webViewRef,
      firstScript: address && forgetOthers(userId, address),
      onShouldStartLoadWithRequest,
      onLoad: () => setLoadedAddress(address),
      onLoadEnd: () => setHasEnded(true),
      onError: logPageError,
      testID: 'OrlinDialogPage-webview',
    },
  };
}

function logPageError({ description, code, url }: WebPageError) {
  const extra = { scope: 'OrlinMainChat', description, code, url: withoutToken(url) };
  LoggerService.unrestricted().error(new Error(`WebViewOrlinError: ${description}`), extra);
}
