import { ErrorState } from 'app/components/content-wrapper/ErrorState';
import { useTranslation } from 'app/config/translations/useTranslation';
import { os } from 'app/platform/os';
import { WebPage } from 'app/platform/WebPage';
import type { IWebPageProps, WebPageError } from 'app/platform/web-page/IWebPageProps';
import { isWebAddress } from 'app/platform/web-page/isWebAddress';
import { Color } from 'mobile-ui/colors/Color';
import { useKeyboard } from 'mobile-ui/hooks/useKeyboard';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageSpinner } from './PageSpinner';

export const PAGE_TIME_LIMIT_MS = 30_000;

export interface IWebPageViewProps extends Omit<IWebPageProps, 'accessibilityLabel'> {
  accessibilityLabel?: string;
  /** Lies over the page until the first one has loaded. A spinner when absent; `null` for nothing. */
  loadingView?: ReactNode;
  /** Off for a caller that knows better than the page's load whether it works. */
  hasTimeLimit?: boolean;
}

/** A web page that shows when it is loading, and offers to try again when it could not be reached. */
export function WebPageView({ loadingView = <PageSpinner />, hasTimeLimit = true, style, ...page }: IWebPageViewProps) {
  const t = useTranslation('WEB_PAGE');
  const address = 'uri' in page.source ? page.source.uri : page.source.baseUrl;
  const [hasLoaded, setHasLoaded] = useState(false);
  // By address, so that a caller who answers a failure with another address gets that one loaded.
  const [failedAddress, setFailedAddress] = useState<string>();

  // iOS keeps a page's field above the keyboard by itself. An Android window drawn from edge to edge does not shrink.
  const [, , keyboardHeight] = useKeyboard();
  const paddingBottom = os.name === 'android' ? keyboardHeight : 0;

  function retry() {
    setFailedAddress(undefined);
    setHasLoaded(false);
  }

  function fail(error: WebPageError) {
    setFailedAddress(address);
    page.onError?.(error);
  }

  const canLoad = isWebAddress(address);
  const hasFailed = !canLoad || failedAddress === address;

  const giveUp = useEffectEvent((url: string) => {
    fail({ description: 'The page did not load in time', code: -1, url });
    page.onLoadEnd?.();
  });
  useEffect(() => {
    if (!hasTimeLimit || hasLoaded || hasFailed) return;
    const timer = setTimeout(() => giveUp(address), PAGE_TIME_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [address, hasTimeLimit, hasLoaded, hasFailed]);

  if (hasFailed) {
    return (
      <View style={[styles.fill, style, styles.failure]}>
        <ErrorState
          title={t('ERROR.TITLE')}
          message={t(canLoad ? 'ERROR.MESSAGE' : 'ERROR.BAD_ADDRESS')}
          retry={canLoad ? retry : undefined}
        />
      </View>
    );
  }

  return (
    <View style={[styles.fill, style, { paddingBottom }]}>
      <WebPage
        {...page}
        accessibilityLabel={page.accessibilityLabel || t('PAGE')}
        onError={fail}
        onLoad={() => {
          setHasLoaded(true);
          page.onLoad?.();
        }}
      />
      {!hasLoaded && loadingView}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, failure: { backgroundColor: Color.White } });
