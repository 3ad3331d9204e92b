import { act, waitFor } from '@testing-library/react-native';
import { NativeModules, StatusBar } from 'react-native';
import { renderInStack } from '../../testing/renderInStack';
import { LightStatusBar } from './LightStatusBar';

const { setStyle } = NativeModules.StatusBarManager;

const DarkScreen = () => (
  <>
    <StatusBar barStyle="dark-content" />
    <LightStatusBar />
  </>
);

test('the status bar is white on a dark screen and dark on a screen above it', async () => {
  const { navigation } = await renderInStack({ DarkScreen, Ticket: () => null });
  await waitFor(() => expect(setStyle).toHaveBeenLastCalledWith('light-content', false));
  await act(async () => navigation.navigate('Ticket'));
  await waitFor(() => expect(setStyle).toHaveBeenLastCalledWith('dark-content', false));
  await act(async () => navigation.goBack());
  await waitFor(() => expect(setStyle).toHaveBeenLastCalledWith('light-content', false));
});
