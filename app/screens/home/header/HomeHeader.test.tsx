import { act, fireEvent } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { getGreeting } from './getGreeting';
import { HomeHeader } from './HomeHeader';

jest.mock('../../../core/navigation/useNavigation', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
});
afterEach(() => jest.useRealTimers());

test.each([
  ['2026-06-01T03:59', 'God kveld'],
  ['2026-06-01T04:00', 'God morgen'],
  ['2026-06-01T11:59', 'God morgen'],
  ['2026-06-01T12:00', 'God ettermiddag'],
  ['2026-06-01T18:00', 'God kveld'],
  ['2026-12-21T12:00', 'God ettermiddag'],
  ['2026-12-22T12:00', 'God jul'],
  ['2026-12-25T12:00', 'God romjul'],
])('the greeting at %s is “%s”', (time, greeting) => {
  jest.useFakeTimers({ now: moment.tz(time, 'Europe/Oslo').valueOf() });
  expect(getGreeting(true)).toBe(greeting);
});

const open = () =>
  renderWithApp(
    <Provider store={createStore()}>
      <HomeHeader />
    </Provider>,
  );

test('updates the greeting while the app stays open', async () => {
  jest.useFakeTimers({ now: moment.tz('2026-06-01T11:59', 'Europe/Oslo').valueOf() });
  const { getByText } = await open();
  expect(getByText('God morgen')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(60_000));
  expect(getByText('God ettermiddag')).toBeOnTheScreen();
});

test('offers to switch to Sweden if the language is Swedish, until the traveller declines', async () => {
  setLanguage('sv');
  const first = await open();
  await first.findByRole('button', { name: 'Byt till Sverige' });
  await fireEvent.press(first.getByRole('button', { name: 'Nej tack' }));
  expect(first.queryByText('Reser du i Sverige?')).toBeNull();
  await first.unmount();

  const second = await open();
  await act(settle);
  expect(second.queryByText('Reser du i Sverige?')).toBeNull();
});
