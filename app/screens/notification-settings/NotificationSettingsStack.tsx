import { createStackNavigator } from '@react-navigation/stack';
import {
  ADVANCED_NOTIFICATION_SETTINGS,
  MAIN_NOTIFICATION_SETTINGS,
} from 'app/navigation/routes/notification-settings';
import { stackScreenOptions } from 'app/navigation/stackScreenOptions';
import { AdvancedNotificationSettings } from './AdvancedNotificationSettings';
import { NotificationSettingsScreen } from './NotificationSettingsScreen';

const Stack = createStackNavigator();

export function NotificationSettingsStack() {
  return (
    <Stack.Navigator screenOptions={stackScreenOptions}>
      <Stack.Screen name={MAIN_NOTIFICATION_SETTINGS} component={NotificationSettingsScreen} />
      <Stack.Screen name={ADVANCED_NOTIFICATION_SETTINGS} component={AdvancedNotificationSettings} />
    </Stack.Navigator>
  );
}
