import { useIsFocused } from '@react-navigation/native';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { type GateParams, INVITE_STACK } from 'app/navigation/routes/auth';
import { systemAlert } from 'app/platform/systemAlert';
import { Color } from 'mobile-ui/colors/Color';
import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIsAuthenticated } from './useIsAuthenticated';

interface ProtectedRoutesFailMessage {
  title?: string;
  body?: string;
}

/** Guards a screen that needs an account. Visitors who leave the gate without signing in are sent back and told why. */
export function withProtectedRoute(gateParams: GateParams = {}, failMessage?: ProtectedRoutesFailMessage) {
  return <Props extends object>(Screen: ComponentType<Props>): ComponentType<Props> =>
    (props) => (
      <Protected gateParams={gateParams} failMessage={failMessage}>
        <Screen {...props} />
      </Protected>
    );
}

interface IProtectedProps {
  gateParams: GateParams;
  failMessage?: ProtectedRoutesFailMessage;
  children: ReactNode;
}

function Protected({ gateParams, failMessage, children }: IProtectedProps) {
  const isAuthenticated = useIsAuthenticated();
  const isFocused = useIsFocused();
  const hasOpenedGate = useRef(false);

  const turnAway = useEffectEvent(() => {
    hasOpenedGate.current = !hasOpenedGate.current;
    if (hasOpenedGate.current) return NavigationService.navigate(INVITE_STACK, { ...gateParams, shouldGoBack: true });
    NavigationService.goBack();
    systemAlert.show(
      failMessage?.title ?? I18n.t('AUTH.PROTECTED_ROUTES.ALERT_LOGIN_FAILS.TITLE'),
      failMessage ? failMessage.body : I18n.t('AUTH.PROTECTED_ROUTES.ALERT_LOGIN_FAILS.BODY'),
    );
  });

  useEffect(() => {
    if (!isFocused || isAuthenticated) return;
    // A navigator that has only just mounted takes requests only after its own first effects, which run after this one.
    const timer = setTimeout(turnAway);
    return () => clearTimeout(timer);
  }, [isFocused, isAuthenticated]);

  if (isAuthenticated) return children;
  return (
    <View style={styles.waiting} testID="ProtectedRoute::LoadingContainer">
      <ActivityIndicator size="large" color={Color.Primary} />
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
