import { createStackNavigator } from '@react-navigation/stack';
import { keepConfig } from 'app/config/remote-config/ConfigAsOpened';
import { lateScreen } from 'app/navigation/lateScreen';
import { WelcomeRoutes } from 'app/navigation/routes/welcome';
import { stackScreenOptions } from 'app/navigation/stackScreenOptions';
import { StyleSheet, View } from 'react-native';
import { HelpWhileWaiting } from './HelpWhileWaiting';
import { WelcomeHomeScreen } from './home/WelcomeHomeScreen';

const Stack = createStackNavigator();
const OnboardingScreen = lateScreen('OnboardingScreen');
const WelcomeLoginScreen = lateScreen('WelcomeLoginScreen');
const SupportPage = lateScreen('SupportPage');
const AccountRecoveryScreen = lateScreen('AccountRecoveryScreen');

export function WelcomeStack() {
  return (
    <View style={styles.screens}>
      <Stack.Navigator initialRouteName={WelcomeRoutes.Home} screenOptions={stackScreenOptions}>
        <Stack.Screen name={WelcomeRoutes.Home} component={WelcomeHomeScreen} />
        <Stack.Screen name={WelcomeRoutes.Onboarding} component={OnboardingScreen} />
        <Stack.Screen name={WelcomeRoutes.Login} component={WelcomeLoginScreen} />
        <Stack.Screen name={WelcomeRoutes.Support} component={SupportPage} layout={keepConfig} />
        <Stack.Screen name={WelcomeRoutes.AccountRecovery} component={AccountRecoveryScreen} />
      </Stack.Navigator>
      <HelpWhileWaiting />
    </View>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
