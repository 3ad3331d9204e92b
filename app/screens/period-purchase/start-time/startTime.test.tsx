import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { renderWithApp } from '../../../testing/renderWithApp';
import { DateSelection } from './DateSelection';
import { useStartTime } from './useStartTime';

jest.mock('react-native-date-picker', () => ({
  __esModule: true,
  default({ date, maximumDate }: Record<'date' | 'maximumDate', Date>) {
    if (date > maximumDate) throw new Error('The wheel would show another day');
    return null;
  },
}));

const NOW = '2026-03-05T13:25:30+01:00';

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date(NOW) });
});
afterEach(() => jest.useRealTimers());

test.each([
  [NOW, 'Torsdag, 5. mars, kl. 13:25 (nå)'],
  ['2026-03-05T13:26:00+01:00', 'Torsdag, 5. mars, kl. 13:26 (nå)'],
  ['2026-03-05T13:27:00+01:00', 'Torsdag, 5. mars, kl. 13:27'],
])('a start at %s reads %s', async (time, text) => {
  await renderWithApp(
    <DateSelection selectedTime={moment(time)} onDatetimeChanged={() => {}} originForTracking="zone-ticket" />,
  );
  screen.getByText(text);
});

test.each([
  ['now', NOW],
  ['after a ticket for a year', '2026-12-30T13:25:00+01:00'],
])('confirming an unchanged start time changes nothing: %s', async (_when, time) => {
  const change = jest.fn();
  await renderWithApp(
    <DateSelection selectedTime={moment(time)} onDatetimeChanged={change} originForTracking="zone-ticket" />,
  );
  await fireEvent.press(screen.getByRole('button', { name: /kl\. 13:25/ }));
  await act(async () => jest.advanceTimersByTime(600));
  await fireEvent.press(screen.getByRole('button', { name: 'Bekreft' }));
  expect(change).not.toHaveBeenCalled();
});

test('“now” follows the clock, also after a chosen start time has passed', async () => {
  const { result } = await renderHook(useStartTime);
  const getStart = () => result.current.startTime.format('HH:mm');
  await act(async () => jest.advanceTimersByTime(20 * 60_000));
  expect([getStart(), result.current.isNow]).toEqual(['13:45', true]);
  await act(async () => result.current.setStartTime(moment('2026-03-05T14:00:00+01:00')));
  expect([getStart(), result.current.isNow]).toEqual(['14:00', false]);
  await act(async () => jest.advanceTimersByTime(30 * 60_000));
  expect([getStart(), result.current.isNow]).toEqual(['14:15', true]);
});
