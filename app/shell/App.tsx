import { ActionTracker } from 'app/analytics/ActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { VersionRequirementResult } from 'app/config/version/VersionRequirementResult';
import { lateOverlay } from 'app/navigation/lateOverlay';
import { crashReporter } from 'app/platform/crashReporter';
import { pushToken } from 'app/platform/pushToken';
import { AppNavigation } from 'app/shell/navigators/AppNavigation';
import { persistor, store } from 'app/store/store';
import { Color } from 'mobile-ui/colors/Color';
import { ProvidersComposer } from 'mobile-ui/ProvidersComposer';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { appProviders } from './appProviders';
import { AppErrorBoundary } from './crash/AppErrorBoundary';
import { EnvironmentIndicator } from './EnvironmentIndicator';
import { DeprecatedVersionModal } from './version/DeprecatedVersionModal';

const ChatNotificationPermissionModal = lateOverlay((late) => late.chatPrompt().ChatNotificationPermissionModal);
const Player = lateOverlay((late) => late.player().Player);
const SubscriptionActivationDialog = lateOverlay((late) => late.activationDialog().SubscriptionActivationDialog);
const SOSWatcher = lateOverlay((late) => late.sosWatcher().SOSWatcher);
const DynamicModals = lateOverlay((late) => late.dynamicModals().DynamicModals);

const providers = appProviders({ store, persistor });

interface IAppProps {
  versionRequirement: VersionRequirementResult;
}

function AppComposition({ versionRequirement }: IAppProps) {
  useEffect(() => {
    ActionTracker.track({ scope: SCOPE_TYPE.App, interaction: INTERACTION_TYPE.Open });
    return logPushToken();
  }, []);

  return (
    <AppErrorBoundary>
      <ProvidersComposer providers={providers} style={styles.app}>
        <Screens versionRequirement={versionRequirement} />
      </ProvidersComposer>
    </AppErrorBoundary>
  );
}

export const App = crashReporter.wrapRoot(AppComposition);

/** Keeps the current route below the providers, so that a move between screens redraws none of them. */
function Screens({ versionRequirement }: IAppProps) {
  const [currentRoute, setCurrentRoute] = useState('');
  return (
    <>
      <StatusBar translucent animated barStyle="dark-content" backgroundColor="rgba(0,0,0,0.2)" />
      <EnvironmentIndicator environment={Environment.ENV} />
      <AppNavigation onRouteChange={setCurrentRoute} />
      <ChatNotificationPermissionModal />
      <Player currentRoute={currentRoute} />
      <SubscriptionActivationDialog />
      <SOSWatcher />
      <DynamicModals />
      <DeprecatedVersionModal versionRequirement={versionRequirement} />
    </>
  );
}

/** The whole token would identify this phone, so the log gets only its last characters. */
function logPushToken(): () => void {
  const log = (message: string, token: string | null) => LoggerService.debug(message, token && `…${token.slice(-6)}`);
  const stopListening = pushToken.onRefresh((token) => log('FCM Token Refreshed', token));
  pushToken.get().then(
    (token) => log('FCM Token', token),
    (error) => LoggerService.warning(error, { scope: 'App.logPushToken' }),
  );
  return stopListening;
}

const styles = StyleSheet.create({ app: { height: '100%', backgroundColor: Color.White } });
