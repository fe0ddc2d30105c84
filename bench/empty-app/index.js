// The least that an app with our navigation kit can be: a welcome with one button, and five empty tabs.
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Pressable, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();
const TABS = ['Início', 'Conversas', 'Orlin', 'Buscar', 'Perfil'];

function Button({ label, role = 'button', onPress }) {
  return (
    <Pressable role={role} testID={label} style={{ padding: 12 }} onPress={onPress}>
      <Text>{label}</Text>
    </Pressable>
  );
}

function Welcome() {
  return <Button label="Já tenho conta" onPress={() => localStorage.setItem('session', 'yes')} />;
}

function Page() {
  return <Button label="Empty home" />;
}

function renderTabBar({ navigation }) {
  return (
    <View role="tablist" style={{ flexDirection: 'row' }}>
      {TABS.map((name) => (
        <Button key={name} role="tab" label={name} onPress={() => navigation.navigate(name)} />
      ))}
    </View>
  );
}

function Tabs() {
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={renderTabBar}>
      {TABS.map((name) => (
        <Tab.Screen key={name} name={name} component={Page} />
      ))}
    </Tab.Navigator>
  );
}

function App() {
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator
            initialRouteName={localStorage.getItem('session') ? 'Tabs' : 'Welcome'}
            screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
          >
            <Stack.Screen name="Welcome" component={Welcome} />
            <Stack.Screen name="Tabs" component={Tabs} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

registerRootComponent(App);
