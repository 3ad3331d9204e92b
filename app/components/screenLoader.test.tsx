import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { lazyScreen } from '../core/navigation/lazyScreen';
import { setLanguage } from '../core/texts/currentLanguage';
import { OrbelProvider } from '../design-system/OrbelProvider';
import { fakeNetwork } from '../testing/fakeNetwork';
import { screenLoader } from './screenLoader';

const Taxi = () => <Text>Taxi</Text>;
const navigation = { canGoBack: () => true, goBack: jest.fn() };
const show = (Screen: ComponentType) =>
  render(
    <>
      <OrbelProvider>{screenLoader({ navigation, children: <Screen /> })}</OrbelProvider>
      <Text>The rest of the app</Text>
    </>,
  );

beforeEach(() => {
  setLanguage('no');
  fakeNetwork();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('shows an error if a screen’s code can’t be loaded; a retry or new visit loads again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue({ Taxi });
  const TaxiStack = lazyScreen(load as () => Promise<{ Taxi: ComponentType }>, 'Taxi');
  const { unmount } = await show(TaxiStack);
  await fireEvent.press(await screen.findByText('Prøv igjen'));
  await screen.findByText('Vi fikk ikke åpnet denne siden');
  screen.getByText('The rest of the app');
  await unmount();
  await show(TaxiStack);
  await screen.findByText('Taxi');
  expect(load).toHaveBeenCalledTimes(3);
});

test('a screen that throws offers a way back and doesn’t affect the rest of the app', async () => {
  await show(() => {
    throw new Error('odd ticket');
  });
  screen.getByText('The rest of the app');
  await fireEvent.press(screen.getByText('Gå tilbake'));
  expect(navigation.goBack).toHaveBeenCalled();
});

test('shows a loader and a way back if a screen takes long to load', async () => {
  jest.useFakeTimers();
  await show(lazyScreen(() => new Promise<{ Taxi: ComponentType }>(() => {}), 'Taxi'));
  expect(screen.queryByRole('progressbar')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(400));
  screen.getByRole('progressbar');
  screen.getByText('Gå tilbake');
  jest.useRealTimers();
});
