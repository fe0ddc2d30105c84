import { createStackNavigator } from '@react-navigation/stack';
import { lateScreen } from 'app/navigation/lateScreen';
import { ProfileRoutes } from 'app/navigation/routes/profile';
import { ROUTE_STORYBOOK_ROUTER } from 'app/navigation/routes/storybook';
import { stackScreenOptions } from 'app/navigation/stackScreenOptions';

const Stack = createStackNavigator();
const MyProfileScreen = lateScreen('MyProfileScreen');
const TabStackMySessions = lateScreen('TabStackMySessions');
const SubscriptionStack = lateScreen('SubscriptionStack');
const StoryBookStack = lateScreen('StoryBookStack');

/** Mounted twice, independently: behind the profile tab, and over the tabs for links. */
export function ProfileStack() {
  return (
    <Stack.Navigator initialRouteName={ProfileRoutes.Profile} screenOptions={stackScreenOptions}>
      <Stack.Screen name={ProfileRoutes.Profile} component={MyProfileScreen} />
      <Stack.Screen name={ProfileRoutes.Sessions} component={TabStackMySessions} />
      <Stack.Screen name={ProfileRoutes.SubscriptionsRouter} component={SubscriptionStack} />
      <Stack.Screen name={ROUTE_STORYBOOK_ROUTER} component={StoryBookStack} />
    </Stack.Navigator>
  );
}
