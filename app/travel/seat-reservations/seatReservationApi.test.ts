import { clearUserId, setUserId } from '../../core/session/userId';
import { departureWithSeats, legWithSeats, pageOfDepartures } from '../../testing/departureWithSeats';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import {
  cancelReservationForLeg,
  getItineraryWithReservations,
  getReservationDataForTicket,
  getReservationInfo,
  reserveSeat,
} from './seatReservationApi';

beforeEach(() => void setUserId('42'));
afterEach(() => void clearUserId());

test('sends searches, reservations and cancellations as the backend expects them', async () => {
  const network = fakeNetwork(() => jsonResponse(pageOfDepartures([])));
  await getItineraryWithReservations('0042', '100', '200', '2026-03-05T13:25:00');
  await getItineraryWithReservations(42, '100', '200', '2026-03-05T13:25:00', 'next');
  await reserveSeat('100', '200', '42', 'train', '2026-03-05T13:48:00', { carNumber: 3, seatNumber: 12 });
  await reserveSeat('100', '200', '42', 'train', '2026-03-05T13:48:00');
  await cancelReservationForLeg(7, 'a/b');
  const search = { from: '100', to: '200', time: '2026-03-05T13:25:00', ticketId: 42 };
  const reservation = {
    ...{ ticketId: '42', departureStationCode: '100', arrivalStationCode: '200', departureTime: '2026-03-05T13:48:00' },
  };
  expect(network.requests.map(({ body }) => body)).toEqual([
    search,
    { ...search, scrollContext: 'next' },
    {
      ...reservation,
      seatReservations: [{ legIdentifier: 'train', seatSpecification: { car: 3, seatNumber: 12 } }],
    },
    { ...reservation, seatReservations: [{ legIdentifier: 'train', seatSpecification: null }] },
    undefined,
  ]);
  expect(network.requests.map(({ method, url }) => `${method} ${url.split('/seat')[1]}`)).toEqual([
    'POST /users/42/itineraries/search',
    'POST /users/42/itineraries/search',
    'POST /users/42/journeyreservations',
    'POST /users/42/journeyreservations',
    'DELETE /users/42/journeyreservations/7/legs/a%2Fb',
  ]);
});

test('leaves out unreadable departures and accepts numbers as texts', async () => {
  const walk = legWithSeats('14:00', { transportType: 'WALK', trainJourney: undefined, line: null, bookable: false });
  const good = departureWithSeats('13:48', { journeyReservationId: '12', numberOfStops: null, legs: [walk] });
  const network = fakeNetwork(() => jsonResponse(pageOfDepartures([{ tripId: 'half' }, good])));
  const { itineraries } = await getItineraryWithReservations('42', '100', '200', '2026-03-05T13:25:00');
  expect(itineraries).toMatchObject([{ tripId: 'trip 13:48', journeyReservationId: 12, numberOfStops: 0 }]);
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', source: 'Periodebillett' }]);
});

test.each([
  ['departures', () => getItineraryWithReservations('42', '100', '200', ''), { data: {} }],
  ['reservations', () => getReservationDataForTicket('42'), { data: { railcarId: 3 } }],
  ['rules', getReservationInfo, { texts: {} }],
])('rejects an answer with %s that lacks its list', async (_name, ask, json) => {
  const network = fakeNetwork(() => jsonResponse(json));
  await expect(ask()).rejects.toThrow('Decoder');
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', source: 'Periodebillett', data: null }]);
});
