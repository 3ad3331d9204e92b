// Two empty tabs with the libraries of the real app. The real app's start is compared with this.
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Provider } from 'jotai';
import moment from 'moment-timezone';
import { AppRegistry, type RootTag, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { SWRConfig } from 'swr';

const Tab = createBottomTabNavigator();
const Stack = createStackNavigator();
const tabBarIcon = () => (
  <Svg width={24} height={24}>
    <Path d="M4 4H20V20H4Z" fill="black" />
  </Svg>
);
const Screen = () => <Text>{`Ready at ${moment().tz('Europe/Oslo').format('HH:mm')}`}</Text>;
const Tabs = () => (
  <Tab.Navigator screenOptions={{ tabBarIcon, headerShown: false }}>
    <Tab.Screen name="One" component={Screen} />
    <Tab.Screen name="Two" component={Screen} />
  </Tab.Navigator>
);

function EmptyApp() {
  return (
    <Provider>
      <SWRConfig>
        <SafeAreaProvider>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Tabs" component={Tabs} />
            </Stack.Navigator>
          </NavigationContainer>
        </SafeAreaProvider>
      </SWRConfig>
    </Provider>
  );
}

AppRegistry.registerComponent('Empty', () => EmptyApp);
AppRegistry.runApplication('Empty', {
  initialProps: {},
  rootTag: document.getElementById('root') as unknown as RootTag,
});
