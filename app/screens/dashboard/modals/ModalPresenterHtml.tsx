import { readPageMessage } from 'app/components/web-page/readPageMessage';
import { I18n } from 'app/config/translations/I18n';
import { useAnnouncement } from 'app/hooks/useAnnouncement';
import { useBackKey } from 'app/hooks/useBackKey';
import { WebPage } from 'app/platform/WebPage';
import type { WebPageMessage } from 'app/platform/web-page/IWebPageProps';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { Icon } from 'mobile-ui/corvel/Icon';
import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import { unit } from 'mobile-ui/grid/unit';
import { coveredLayerProps } from 'mobile-ui/nav-bar/coveredLayerProps';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalAction } from './useModalPresenterViewModel';

interface IModalPresenterHtmlProps {
  url: string;
  isVisible: boolean;
  onAction: (action: ModalAction) => void;
  testID?: string;
}

const MOTION = { duration: 300, easing: Easing.bezier(0.75, 0.21, 0.15, 1) };
/** After this time the loading layer goes in any case, since it covers the close button too. */
const LONGEST_WAIT_MS = 10_000;
const { brand, neutral } = baseTokens.color;

/** A page that loads below the screen, and slides over the whole app when its turn comes. */
export function ModalPresenterHtml({ url, isVisible, onAction, testID = 'ModalPresenter' }: IModalPresenterHtmlProps) {
  const { height } = useScreenDimensions();
  const insets = useSafeAreaInsets();
  const [isLoading, setIsLoading] = useState(true);
  const offset = useTransitionTo(isVisible ? 0 : 1, { ...MOTION, from: 1 });
  const veilOpacity = useTransitionTo(isLoading ? 1 : 0, MOTION);
  const label = I18n.t('DASHBOARD.MODAL.PAGE');
  useAnnouncement(isVisible && label);

  useEffect(() => {
    if (!isVisible || !isLoading) return;
    const timer = setTimeout(() => setIsLoading(false), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isVisible, isLoading]);

  const close = () => onAction({ action: 'close', id: 'close' });
  useBackKey(() => {
    close();
    return true;
  }, isVisible);

  function onMessage(posted: WebPageMessage) {
    const message = readPageMessage(posted, url);
    if (message) onAction(message);
  }

  return (
    <View
      // React Native passes "aria-modal" on to iPhones only for what can be pressed.
      {...(isVisible ? { role: 'dialog', 'aria-modal': true, accessibilityViewIsModal: true } : coveredLayerProps)}
      aria-label={label}
      style={[styles.window, !isVisible && styles.untouchable]}
      testID={testID}
    >
      <Animated.View style={[styles.slide, { transform: [{ translateY: Animated.multiply(offset, height) }] }]}>
        <WebPage
          source={{ uri: url }}
          isFixed
          accessibilityLabel={label}
          onLoadEnd={() => setIsLoading(false)}
          onMessage={onMessage}
          testID={`${testID}-webview`}
        />
        <Touchable
          accessibilityLabel={I18n.t('SHELL.CLOSE')}
          hitSlop={unit(1)}
          onPress={close}
          style={[styles.close, { top: insets.top + 20 }]}
          testID={`${testID}-close-button`}
        >
          <Icon name="close" size="lg" color={Color.White} />
        </Touchable>
        <Animated.View
          style={[styles.veil, { opacity: veilOpacity }, !isLoading && styles.untouchable]}
          testID={`${testID}-loading`}
        >
          {isLoading && <ActivityIndicator color={neutral.light[100]} aria-label={I18n.t('MOBILE_UI.LOADING')} />}
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { position: 'absolute', inset: 0, overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  slide: { flex: 1, backgroundColor: Color.White },
  // The icon is white, and so is a page that has failed.
  close: {
    position: 'absolute',
    right: unit(2),
    padding: unit(0.5),
    borderRadius: unit(3),
    backgroundColor: Color.withOpacity(0.45, 'Grays', 1100),
  },
  veil: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', backgroundColor: brand.pure },
});
