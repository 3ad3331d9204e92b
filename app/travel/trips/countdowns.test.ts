import moment from 'moment-timezone';
import { formatTimeRemainingForCountdown, getTimeRemainingInMs } from './countdowns';

beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
// Half an hour before midnight in Oslo.
beforeEach(() => void jest.useFakeTimers({ now: new Date('2026-12-22T22:30:00Z') }));

test.each([
  ['2026-12-22T23:31:00', 60_000],
  ['2026-12-22T22:31:00Z', 60_000],
  ['2026-12-22T23:30:00', 0],
  ['soon', 0],
])('%s is %i ms away', (time, remaining) => expect(getTimeRemainingInMs(time)).toBe(remaining));

test('the countdown leaves out whole days', () => {
  expect(formatTimeRemainingForCountdown((25 * 3600 + 61) * 1000)).toBe('01:01:01');
});
