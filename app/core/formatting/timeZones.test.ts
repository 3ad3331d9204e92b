import moment from 'moment-timezone';

test.each([
  ['Europe/Oslo', '2026-03-29T01:59:00+01:00', '01:59 +01:00'],
  ['Europe/Oslo', '2026-03-29T02:00:00+01:00', '03:00 +02:00'],
  ['Europe/Stockholm', '2026-10-25T02:59:00+02:00', '02:59 +02:00'],
  ['Europe/Stockholm', '2099-10-25T03:00:00+02:00', '02:00 +01:00'],
  ['Europe/Helsinki', '2026-07-01T12:00:00+02:00', '13:00 +03:00'],
  ['Europe/London', '2026-07-01T12:00:00+02:00', '11:00 +01:00'],
])('gives the local time of %s at %s', (zone, time, expected) => {
  expect(moment.tz(time, zone).format('HH:mm Z')).toBe(expected);
});
