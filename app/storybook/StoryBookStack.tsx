import { createStackNavigator } from '@react-navigation/stack';
import { Environment } from 'app/config/environment/Environment';
import { ROUTE_STORYBOOK_UI } from 'app/navigation/routes/storybook';
import { stackScreenOptions } from 'app/navigation/stackScreenOptions';
import { StorybookScreen } from './StorybookScreen';

const Stack = createStackNavigator();

/** The only way into the catalogue, shut in production. Its code and its stories run when its screen first mounts. */
export function StoryBookStack() {
  if (Environment.isProduction()) return null;
  return (
    <Stack.Navigator initialRouteName={ROUTE_STORYBOOK_UI} screenOptions={stackScreenOptions}>
      <Stack.Screen name={ROUTE_STORYBOOK_UI} getComponent={() => StorybookScreen} />
    </Stack.Navigator>
  );
}
