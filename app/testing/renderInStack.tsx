import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { createStore, Provider } from 'jotai';
import type { ComponentType } from 'react';
import { renderWithApp } from './renderWithApp';

const Stack = createStackNavigator();

/** Renders screens by route name in a stack that starts with the first one. Atoms are reset; `prepare` can set some. */
export async function renderInStack(
  screens: Record<string, ComponentType>,
  initialParams?: object,
  prepare?: (store: ReturnType<typeof createStore>) => void,
) {
  const store = createStore();
  prepare?.(store);
  const navigation = createNavigationContainerRef<ParamListBase>();
  const [firstRoute] = Object.keys(screens);
  const view = await renderWithApp(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          {Object.entries(screens).map(([name, component]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={component}
              initialParams={name === firstRoute ? initialParams : undefined}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { ...view, navigation, getRouteName: () => navigation.getCurrentRoute()?.name };
}
