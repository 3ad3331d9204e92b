import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { renderWithApp } from '../../../testing/renderWithApp';
import { ProgressBar } from './ProgressBar';
import { TimeRemaining } from './TimeRemaining';

beforeAll(() => moment.tz.setDefault('Europe/Oslo'));
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-22T10:00:00Z') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2026-12-20T11:00:00+01:00', '2026-12-23T11:00:01+01:00', '1 dag 0 timer igjen'],
  ['2026-12-20T11:00:00+01:00', '2026-12-23T10:59:00+01:00', '23:59:00'],
  ['2026-12-25T16:00:00+01:00', '2027-01-25T16:00:00+01:00', '3 dager igjen'],
])('the remaining time of a ticket from %s to %s is %s', async (validFrom, validTo, expected) => {
  await renderWithApp(<TimeRemaining validFrom={validFrom} validTo={validTo} />);
  expect(screen.getByText(expected)).toBeOnTheScreen();
});

test('calls onTicketStateChange once when the ticket ends', async () => {
  const tell = jest.fn();
  const [validFrom, validTo] = ['2026-12-20T11:00:00+01:00', '2026-12-22T11:00:02+01:00'];
  await renderWithApp(<TimeRemaining validFrom={validFrom} validTo={validTo} onTicketStateChange={tell} />);
  await act(() => jest.advanceTimersByTime(1000));
  expect(tell).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByText('00:00:00')).toBeOnTheScreen();
  expect(tell).toHaveBeenCalledTimes(1);
});

test('updates the remaining time when the last day begins and when the ticket ends', async () => {
  const tell = jest.fn();
  const [validFrom, validTo] = ['2026-12-20T11:00:00+01:00', '2026-12-23T12:00:00+01:00'];
  await renderWithApp(<TimeRemaining validFrom={validFrom} validTo={validTo} onTicketStateChange={tell} />);
  expect(screen.getByText('1 dag 1 time igjen')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(2 * 3_600_000));
  expect(screen.getByText('23:00:00')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(24 * 3_600_000));
  expect(screen.getByText('00:00:00')).toBeOnTheScreen();
  expect(tell).toHaveBeenCalled();
});

test('the progress bar shows how much of the ticket’s time has passed, and moves on', async () => {
  const trip = { earliestValidFrom: '2026-12-22T10:00:00+01:00', latestValidTo: '2026-12-22T12:00:00+01:00' };
  await renderWithApp(<ProgressBar trip={trip} isTripCancelled={false} isActive />);
  const getWidths = () => JSON.stringify(screen.toJSON()).match(/"width":"[\d.]+%"/g);
  expect(getWidths()).toEqual(['"width":"0%"']);
  await act(() => jest.advanceTimersByTime(1500));
  expect(getWidths()).toEqual(['"width":"50%"']);
  for (const time of [29 * 60_000, 1500]) await act(() => jest.advanceTimersByTime(time));
  expect(getWidths()).toEqual([expect.stringMatching(/"7[45]/)]); // depends on the minute
});
