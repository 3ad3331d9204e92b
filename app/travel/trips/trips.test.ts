import moment from 'moment-timezone';
import { followServerClock } from '../../core/http/serverClock';
import { boughtTrip, validation } from '../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { sortActiveList } from './activeListOrder';
import { fetchActiveTrips } from './api/fetchActiveTrips';
import { canShowInspectionButtonForTrip } from './inspectionRules';
import type { TicketListItem } from './ticketListItem';
import type { Trip } from './trip';
import { TripDecoder } from './tripDecoders';
import { isTripActive } from './tripTimes';

const setTime = (time: string) => jest.setSystemTime(moment.tz(`2026-03-${time}`, 'Europe/Oslo').toDate());

beforeAll(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
});
beforeEach(() => setTime('05 12:00'));
afterAll(() => {
  moment.tz.setDefault();
  jest.useRealTimers();
});

const decode = (more: object) => {
  const result = TripDecoder.decode(boughtTrip(more));
  if (!result.isOk) throw new Error(result.error);
  return result.value;
};
const product = { type: 'SEASON_TICKET_ZONE_BASED', ticketDescription: '30 dager' };
const NEITHER = 'Both itinerary and seasonAndZoneTicketInformation missing from trip.';

test('decodes a trip as a journey if it has one, else as a season or zone ticket', () => {
  expect(decode({ seasonAndZoneTicketInformation: product }).itinerary).toMatchObject({ id: 'i1' });
  expect(decode({ itinerary: null, seasonAndZoneTicketInformation: product })).toMatchObject({
    type: 'trip',
    seasonAndZoneTicketInformation: product,
  });
});

test('drops only unreadable trips, and keeps a trip with an unreadable leg', async () => {
  const network = fakeNetwork();
  const legs = [{ mode: 'BUS', departureScheduled: '2026-03-05T14:00', arrivalScheduled: '2026-03-05T14:10' }];
  const trips = [
    boughtTrip({ itinerary: { ...boughtTrip().itinerary, legs } }),
    boughtTrip({ itinerary: null }),
    boughtTrip(),
  ];
  network.answer = () => jsonResponse({ tickets: [], trips });
  const active = await fetchActiveTrips('42');
  await network.settle();
  expect(active.trips).toHaveLength(2);
  expect(active.trips[0]?.itinerary?.legs).toMatchObject([{ mode: 'UNKNOWN' }]);
  expect(network.logs.filter(({ message }) => message === NEITHER)).toHaveLength(1);
});

test.each([
  ['an hour before', '05 13:00', {}, true],
  ['earlier on the day', '05 08:00', {}, true],
  ['the day before', '04 23:00', {}, false],
  ['half an hour after', '05 15:05', {}, true],
  ['later than that', '05 15:06', {}, false],
  ['right after a move to this phone', '05 14:00', { hideValidationButtonUntil: '2026-03-05T14:10:00+01:00' }, false],
  ['on another phone', '05 14:00', { validations: [validation({ belongsTo: { belongsOn: 'OTHER' } })] }, false],
  ['without tickets', '05 14:00', { validations: undefined }, false],
])('whether a trip can be inspected: %s', (_name, time, more, expected) => {
  setTime(time);
  expect(canShowInspectionButtonForTrip(decode(more))).toBe(expected);
});

test.each([
  ['an hour behind hides a ticket no longer after its move here', '05 13:11', '2026-03-05T14:10:00+01:00'],
  ['a day behind hides no ticket that holds', '04 14:11', null],
  ['hours ahead hides none either', '05 18:11', null],
])('a phone’s clock that is %s', (_name, time, hideValidationButtonUntil) => {
  const trip = decode({ hideValidationButtonUntil });
  const tell = (date: string) => followServerClock(new Response(null, { headers: { date } }));
  setTime(time);
  expect([canShowInspectionButtonForTrip(trip), isTripActive(trip)]).toEqual([false, false]);
  tell('Thu, 05 Mar 2026 13:11:00 GMT');
  expect([canShowInspectionButtonForTrip(trip), isTripActive(trip)]).toEqual([true, true]);
  tell(new Date().toUTCString());
});

test('sorts active trips: today, later, expired', () => {
  const trip = (orderId: string, from: string, to: string): TicketListItem =>
    ({ ...decode({}), orderId, earliestValidFrom: `2026-03-${from}`, latestValidTo: `2026-03-${to}` }) as Trip;
  const items = [
    trip('A', '01', '31'),
    trip('B', '05T10:00', '05T11:00'),
    trip('C', '05T18:00', '05T19:00'),
    trip('D', '06T10:00', '06T11:00'),
    trip('E', '04T23:00', '05T23:00'),
    trip('F', '03T10:00', '04T11:00'),
  ];
  expect(items.sort(sortActiveList).map((item) => (item as Trip).orderId)).toEqual(['C', 'E', 'A', 'D', 'B', 'F']);
});

test('sorts a taxi that is due now before tomorrow’s', () => {
  const taxi = (tripId: string, time: string, status: string) =>
    ({ type: 'taxiTrip', tripId, status, requestedPickupTime: `2026-03-${time}:00+01:00` }) as TicketListItem;
  const items = [
    taxi('over', '05T11:00', 'FINISHED'),
    taxi('tomorrow', '06T08:00', 'UNASSIGNED'),
    taxi('late', '05T11:50', 'ON_ITS_WAY'),
  ];
  expect(items.sort(sortActiveList)).toMatchObject([{ tripId: 'late' }, { tripId: 'tomorrow' }, { tripId: 'over' }]);
});
