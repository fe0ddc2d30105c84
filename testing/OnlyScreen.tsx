import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';

const Stack = createStackNavigator();

/** Gives a screen a route and the focus, without the app's navigators. */
export function OnlyScreen({ component, params }: { component: ComponentType; params?: object }) {
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="only" component={component} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
