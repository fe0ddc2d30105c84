import { createStackNavigator } from '@react-navigation/stack';
import { keepConfig } from 'app/config/remote-config/ConfigAsOpened';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import { stackScreenOptions } from 'app/navigation/stackScreenOptions';
import { signedInRoutes } from './signedInRoutes';
import { MainScreen } from './tabs/MainScreen';

const Stack = createStackNavigator();

/** The signed-in stack. It does not look at the session: screens that need a user guard themselves. */
export function MainAppNavigation() {
  return (
    <Stack.Navigator initialRouteName={MAIN_SCREEN} screenOptions={stackScreenOptions}>
      <Stack.Screen name={MAIN_SCREEN} component={MainScreen} />
      <Stack.Group screenLayout={keepConfig}>
        {signedInRoutes.map((route) => (
          <Stack.Screen key={route.name} {...route} />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  );
}
