import moment, { type DurationInputObject } from 'moment-timezone';
import { setLanguage } from '../texts/currentLanguage';
import { durationIsMoreThan24Hours, formatToHoursAndMinutes, renderDuration, stringFormatDiff } from './durations';

beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
beforeEach(() => setLanguage('no'));

test.each([
  [0, 0, 0, '0 min'],
  [0, 0, 45, '45 min'],
  [0, 1, 0, '60 min'],
  [0, 1, 5, '1 t 5 min'],
  [0, 2, 0, '2 t 0 min'],
  [1, 1, 0, '25 t 0 min'],
  [1, 0, 0, '24 t 0 min'],
])('%i days, %i hours and %i minutes are %s', (days, hours, minutes, text) =>
  expect(renderDuration({ days, hours, minutes })).toBe(text),
);

test('writes minutes as hours and minutes', () => {
  expect([90, 120, 45, 0].map(formatToHoursAndMinutes)).toEqual(['1 t 30 min', '2 time', '0 t 45 min', '0 time']);
  setLanguage('en');
  expect([90, 120].map(formatToHoursAndMinutes)).toEqual(['1 h 30 min', '2 hour']);
  expect(renderDuration()).toBe('');
});

test.each<[DurationInputObject, string]>([
  [{ hours: 5, minutes: 7, seconds: 9 }, '05:07:09'],
  [{ hours: 23, minutes: 59, seconds: 59 }, '23:59:59'],
  [{ hours: 24 }, '1 dag 0 timer'],
  [{ hours: 25 }, '1 dag 1 time'],
  [{ hours: 47, minutes: 59 }, '1 dag 23 timer'],
  [{ hours: 71 }, '2 dager'],
])('writes a remaining time of %j as %s', (span, text) => expect(stringFormatDiff(moment.duration(span))).toBe(text));

test.each([
  ['2027-03-27T12:00:00', '2027-03-30T12:00:00', '3 dager'],
  ['2026-10-24T12:00:00', '2026-10-26T12:00:00', '2 dager'],
  ['2026-10-24T12:00:00', '2026-10-26T11:30:00', '2 dager'],
])('counts calendar days when the clocks change, from %s to %s', (now, end, text) => {
  jest.useFakeTimers({ now: moment(now).toDate() });
  expect(stringFormatDiff(moment.duration(moment(end).diff(moment())))).toBe(text);
  jest.useRealTimers();
});

test('durationIsMoreThan24Hours is false for exactly 24 hours', () => {
  expect([86_400_000, 86_401_000].map((span) => durationIsMoreThan24Hours(moment.duration(span)))).toEqual([
    ...[false, true],
  ]);
});
