import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { Environment } from 'app/config/environment/Environment';
import { lateScreen } from 'app/navigation/lateScreen';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import { STORYBOOK_SCREEN } from 'app/navigation/routes/storybook';
import { WelcomeRoutes } from 'app/navigation/routes/welcome';
import { stackScreenOptions } from 'app/navigation/stackScreenOptions';
import { WelcomeStack } from 'app/screens/welcome/WelcomeStack';
import { MainAppNavigation } from './MainAppNavigation';

const Stack = createStackNavigator();
const StoryBookStack = lateScreen('StoryBookStack');

const screenOptions: StackNavigationOptions = { ...stackScreenOptions, presentation: 'modal' };

/** Always starts on the welcome stack, whose home decides where the user belongs. */
export function RootStack() {
  return (
    <Stack.Navigator initialRouteName={WelcomeRoutes.Stack} screenOptions={screenOptions}>
      <Stack.Screen name={MAIN_SCREEN} getComponent={() => MainAppNavigation} />
      <Stack.Screen name={WelcomeRoutes.Stack} component={WelcomeStack} />
      {!Environment.isProduction() && <Stack.Screen name={STORYBOOK_SCREEN} component={StoryBookStack} />}
    </Stack.Navigator>
  );
}
