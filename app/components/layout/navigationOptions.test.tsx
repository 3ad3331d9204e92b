import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { blueGreyHeaderStyle, navigationOptionsWithDefaults, whiteHeaderStyle } from './navigationOptions';

test.each([
  [
    'nothing',
    {},
    { headerTitleAlign: 'center', headerBackButtonDisplayMode: 'minimal', headerStyle: whiteHeaderStyle },
  ],
  ['a title alignment', { headerTitleAlign: 'left' }, { headerTitleAlign: 'left' }],
  ['a visible back title', { headerBackTitleVisible: true }, { headerBackButtonDisplayMode: 'default' }],
  [
    'a header style and more',
    { headerStyle: blueGreyHeaderStyle, headerShown: false },
    { headerStyle: blueGreyHeaderStyle, headerShown: false },
  ],
] as const)('completes the options of a stack that gives %s', (_name, options, expected) => {
  const completed = navigationOptionsWithDefaults(options);
  expect(completed).toMatchObject(expected);
  expect(completed).not.toHaveProperty('headerBackTitleVisible');
});

test('a header measured in landscape leaves room for the status bar in portrait', async () => {
  const Stack = createStackNavigator();
  const sideways = { ...whiteHeaderStyle, height: 45 };
  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator screenOptions={navigationOptionsWithDefaults({ headerStyle: sideways })}>
        <Stack.Screen name="Menu">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const heights: unknown[] = [];
  for (let view = screen.getByText('Menu').parent; view; view = view.parent)
    heights.push(StyleSheet.flatten(view.props.style)?.minHeight);
  expect(heights).toContain(48 + 44);
});
