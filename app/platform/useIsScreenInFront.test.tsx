import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInStack } from '../testing/renderInStack';
import { useIsScreenInFront } from './useIsScreenInFront';

const Tab = createBottomTabNavigator();
const First = () => <Text>{useIsScreenInFront() ? 'in front' : 'covered'}</Text>;
const Nothing = () => null;
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="First" component={First} />
    <Tab.Screen name="Second" component={Nothing} />
  </Tab.Navigator>
);

test('a tab is covered by a screen above all tabs, even if another tab was chosen in the same step', async () => {
  jest.useFakeTimers();
  const { navigation } = await renderInStack({ Tabs, Above: Nothing });
  const expectAfter = async (text: string, change: () => void) => {
    await act(async () => {
      change();
      await jest.runAllTimersAsync();
    });
    expect(screen.getByText(text, { includeHiddenElements: true })).toBeTruthy();
  };
  await expectAfter('in front', () => {});
  await expectAfter('covered', () => navigation.navigate('Above'));
  await expectAfter('in front', () => navigation.goBack());
  await expectAfter('covered', () => {
    navigation.navigate('Tabs', { screen: 'Second' });
    navigation.navigate('Above');
  });
  jest.useRealTimers();
});
