import moment from 'moment-timezone';
import { exampleOlderTicket } from '../../../testing/exampleOlderTicket';
import { validAndUpcomingTicketsFilter } from './ticketCardLifetime';

const PERIOD = { ticketType: 'PERIODEBILLETT' };
const on = (from: string, to: string) => ({ validFrom: `2026-12-${from}`, validTo: `2026-12-${to}` });

beforeEach(() => jest.useFakeTimers({ now: moment('2026-12-22T11:00:00').valueOf() }));
afterEach(() => jest.useRealTimers());

test.each([
  ['a journey an hour after its end', on('22T08:00:00', '22T10:00:00'), true],
  ['a journey three hours after its end', on('22T06:00:00', '22T08:00:00'), false],
  [
    'a month’s ticket after six days',
    { ...PERIOD, validFrom: '2026-11-16T12:00:00', validTo: '2026-12-16T12:00:00' },
    true,
  ],
  [
    'a month’s ticket after eight days',
    { ...PERIOD, validFrom: '2026-11-14T10:00:00', validTo: '2026-12-14T10:00:00' },
    false,
  ],
  ['a week’s ticket after a day', { ...PERIOD, ...on('14T10:00:00', '21T10:00:00') }, false],
])('keeps a ticket’s card for some time after the ticket’s end: %s', (_, more, expected) => {
  expect(validAndUpcomingTicketsFilter(exampleOlderTicket(more))).toBe(expected);
});
