import moment from 'moment-timezone';
import type { Ticket } from '../olderTicket';
import { hasDeviation } from '../olderTicketRules';
import { getExpiresInText, getTicketSubText } from './olderTicketLines';

const NOW = '2026-03-05T12:00:00';
const HOUR = 60;

beforeEach(() => jest.useFakeTimers({ now: moment(NOW).valueOf() }));
afterEach(() => jest.useRealTimers());

test.each([
  [59, 'Utløper om 59 min'],
  [HOUR + 30, 'Utløper om 1 t'],
  [24 * HOUR + 59, 'Utløper om 24 t'],
  [25 * HOUR, 'Utløper om 1 døgn'],
  [-0.5, 'Utløper om 0 min'],
  [-HOUR, 'Utløp 11:00'],
  [-28 * 24 * HOUR, 'Utløp 5. feb'], // the same day of another month
])('the text for a ticket that ends in %s minutes is "%s"', (minutes, text) => {
  expect(getExpiresInText(moment(NOW).add(minutes * 60, 'seconds'))).toBe(text);
});

const ticket = (ticketType: string, validFrom: string, validTo: string, legs: object[] = []) =>
  ({ type: 'ticket', ticketType, operator: '', validFrom, validTo, legs }) as unknown as Ticket;

test.each([
  ['a valid journey', ticket('ENKELTBILLETT', '2026-03-05T11:00', '2026-03-05T13:00'), 'Aktiv'],
  ['a valid season ticket', ticket('PERIODEBILLETT', '2026-03-01T00:00', '2026-03-08T12:00'), 'Utløper om 3 døgn'],
  [
    'a season ticket of later today',
    ticket('PERIODEBILLETT', '2026-03-05T18:00', '2026-04-05T18:00'),
    'Gyldig fra kl.\u00A018:00',
  ],
  [
    'a journey of later today',
    ticket('ENKELTBILLETT', '2026-03-05T14:00', '2026-03-05T18:00', [{ departureTime: '2026-03-05T14:10' }]),
    'Gyldig 5. mars, kl.\u00A014:10',
  ],
  [
    'a local operator’s journey that is late',
    {
      ...ticket('ENKELTBILLETT', '2026-03-05T10:00', '2026-03-05T11:50', [
        {
          departureTime: '2026-03-05T11:00',
          arrivalTime: '2026-03-05T11:50',
          realTimeArrivalTime: '2026-03-05T12:10',
        },
      ]),
      operator: 'SKYSS',
    },
    'Utløper om 10 min',
  ],
  ['a ticket that is over', ticket('ENKELTBILLETT', '2026-02-07T14:00', '2026-02-07T18:00'), 'Utløp 7. feb'],
  [
    'a ticket of another day',
    ticket('ENKELTBILLETT', '2026-03-07T14:00', '2026-03-07T18:00'),
    'Gyldig 7. mars, kl.\u00A014:00',
  ],
])('the status text of %s', (_, item, text) => expect(getTicketSubText(item)).toBe(text));

test.each([
  ['2026-03-05T14:10:59', false],
  ['2026-03-05T14:11:00', true],
])('a ride expected at %s instead of 14:00 deviates: %s', (realTimeArrivalTime, expected) => {
  const times = { departureTime: '2026-03-05T13:00:00', arrivalTime: '2026-03-05T14:00:00' };
  const leg = { ...times, realTimeArrivalTime, realTimeDepartureTime: undefined };
  expect(hasDeviation({ ...leg, alternativeTransport: undefined, cancellationInfo: undefined })).toBe(expected);
});
