import moment from 'moment-timezone';
import { getTimeRemainingText } from './getTimeRemainingText';

test.each([
  ['2026-01-31T12:00:00', '2026-03-02T12:00:00', '1 måned og 2 dager igjen'],
  ['2026-01-31T12:00:00', '2026-02-28T12:00:00', '1 måned igjen'],
  ['2026-01-01T12:00:00', '2026-01-03T11:59:59', '1 dag igjen'],
  ['2026-01-01T12:00:00', '2026-01-01T14:30:00', '2 timer igjen'],
  ['2026-01-01T12:00:00', '2026-01-01T12:59:59', '59 minutter igjen'],
  ['2026-01-01T12:00:00', '2026-01-01T12:00:59', '59 sekunder igjen'],
])('the time remaining from %s to %s: %s', (from, to, expected) =>
  expect(getTimeRemainingText(moment(to), moment(from))).toBe(expected),
);
