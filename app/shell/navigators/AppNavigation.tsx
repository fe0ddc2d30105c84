import {
  DefaultTheme,
  type NavigationAction,
  NavigationContainer,
  type NavigationState,
} from '@react-navigation/native';
import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { currentRoute } from 'app/navigation/currentRoute';
import { extractCurrentRouteFromState } from 'app/navigation/extractCurrentRouteFromState';
import { NavigationService, type RootNavigator } from 'app/navigation/NavigationService';
import { backKey } from 'app/platform/backKey';
import { exposeControl } from 'app/platform/recorder';
import { Color } from 'mobile-ui/colors/Color';
import { memo, useEffect } from 'react';
import { LogBox } from 'react-native';
import { AppWideEffects } from './AppWideEffects';
import { KNOWN_WARNINGS } from './KNOWN_WARNINGS';
import { RootStack } from './RootStack';

interface IAppNavigationProps {
  /** Told the route that covers the screen, at every change of the navigation state. */
  onRouteChange: (root: string) => void;
}

LogBox.ignoreLogs(KNOWN_WARNINGS);

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: Color.Primary, background: Color.Background[100] },
};
// Route names are no titles for the browser's tab.
const documentTitle = { enabled: false };

/** The whole navigator tree. It has no linking of its own: links come through the link handler. */
export const AppNavigation = memo(function AppNavigation({ onRouteChange }: IAppNavigationProps) {
  useEffect(() => () => currentRoute.set(''), []);

  function onStateChange(state?: NavigationState) {
    try {
      reportRoute(state, onRouteChange);
    } catch (error) {
      LoggerService.error(error, { scope: 'AppNavigation.onStateChange' });
    }
  }

  return (
    <>
      <NavigationContainer
        ref={attachNavigator}
        theme={theme}
        documentTitle={documentTitle}
        // The first state is no change, and is not reported as one.
        onReady={() => onStateChange(NavigationService.navigator?.getRootState())}
        onStateChange={onStateChange}
        onUnhandledAction={traceUnhandled}
      >
        <RootStack />
      </NavigationContainer>
      <AppWideEffects />
    </>
  );
});

function reportRoute(state: NavigationState | undefined, onRouteChange: IAppNavigationProps['onRouteChange']) {
  const { root, route, params } = extractCurrentRouteFromState(state);
  if (root) onRouteChange(root);
  if (!route || route === currentRoute.get()) return;
  currentRoute.set(route);
  EventsAnalytics.trackScreenView(route, params);
}

function attachNavigator(navigator: RootNavigator | null) {
  if (!navigator || navigator === NavigationService.navigator) return;
  NavigationService.setRootNavigator(navigator);
  backKey.setFallback(NavigationService.goBack);
  if (!Environment.isProduction()) {
    exposeControl('navigation', {
      current: () => extractCurrentRouteFromState(navigator.getRootState()),
      navigate: NavigationService.navigate,
    });
  }
}

/** Only a debug line: it is no error, for example, when the person goes back on the first screen. */
function traceUnhandled({ type }: NavigationAction) {
  LoggerService.debug('No navigator took the action', type);
}
