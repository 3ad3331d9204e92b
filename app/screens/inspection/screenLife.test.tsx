import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import * as hostBridge from '../../core/device/hostBridge';
import { host } from '../../platform/host';
import { renderInStack } from '../../testing/renderInStack';
import { useBlockScreenshots, useFullBrightness } from './screenLife';

jest.mock('../../platform/followScreenshots', () => ({ followScreenshots: () => () => {} }));

const getBrightness = () => host.BrenkNativeBridge.getScreenBrightness();
const Nothing = () => null;
const Ticket = () => {
  useFullBrightness();
  return null;
};
const ProtectedTicket = () => {
  useBlockScreenshots();
  return <Ticket />;
};

test('sets full brightness while the ticket is visible, but not below another screen', async () => {
  const { navigation } = await renderInStack({ Ticket, Linked: Nothing });
  expect(await getBrightness()).toBe(1);
  await act(() => navigation.navigate('Linked'));
  expect(await getBrightness()).toBe(0.5);
  await act(() => navigation.goBack());
  expect(await getBrightness()).toBe(1);
});

test('restores the brightness that the traveller set while the app was in the background', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { navigation } = await renderInStack({ Ticket, Linked: Nothing });
  const setAppState = (state: 'active' | 'background') =>
    act(async () => {
      for (const [, listener] of listen.mock.calls) listener(state);
    });
  await setAppState('background');
  expect(await getBrightness()).toBe(0.5);
  host.BrenkNativeBridge.setScreenBrightness(0.2);
  await setAppState('active');
  expect(await getBrightness()).toBe(1);
  await act(() => navigation.navigate('Linked'));
  expect(await getBrightness()).toBe(0.2);
  host.BrenkNativeBridge.setScreenBrightness(0.5);
});

test('keeps brightness and screenshot protection until the last of two open tickets closes', async () => {
  const calls: string[] = [];
  jest.spyOn(hostBridge, 'blockScreenshotsOnAndroid').mockImplementation(async () => void calls.push('block'));
  jest.spyOn(hostBridge, 'unblockScreenshotsOnAndroid').mockImplementation(async () => void calls.push('unblock'));
  const { navigation } = await renderInStack({ Home: Nothing, First: ProtectedTicket, Second: ProtectedTicket });
  await act(() => navigation.navigate('First'));
  await act(() => navigation.navigate('Second'));
  expect([await getBrightness(), calls.at(-1)]).toEqual([1, 'block']);
  await act(() => navigation.goBack());
  expect([await getBrightness(), calls.at(-1)]).toEqual([1, 'block']);
  await act(() => navigation.goBack());
  expect([await getBrightness(), calls.at(-1)]).toEqual([0.5, 'unblock']);
});
