import moment from 'moment-timezone';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import {
  mapFromLocalOperatorInBookingToOperatorFilter,
  mapFromSeasonTicketOperatorInBookingToOperatorFilter,
} from '../operators/mapToOperatorFilter';
import { getOrder } from './periodOrders';
import { createSeasonTicketOrder } from './seasonTicketApi';
import { mapToAvailableSeasonTicket, type SeasonTicketProductRecord } from './seasonTicketProducts';
import { createZoneTicketOrder, fetchZoneTicketLocalOperators, fetchZoneTicketOffer } from './zoneTicketApi';

const vovav = { id: 'VOVAV', name: 'Vovav', description: 'kollektivtrafikk i Oslo' };
const place = { zoneNsrCode: 'RUT:TariffZone:1', categories: [] };
const request = {
  fromPlace: place,
  toPlace: place,
  operatorId: 'VOVAV',
  validFrom: moment('2026-03-05T13:25:00+01:00'),
};

test.each([
  ['VOVAV', 'VOVAV', 'VOVAV'],
  ['SKYSS', 'SKYSS_ZONE_TICKETS', 'SKYSS_SEASON_TICKETS'],
  ['FARTE', 'FARTE', 'ALL'],
  ['TRAIN_NORWAY', 'ALL', 'GENERIC_TRAIN_NORWAY'],
  ['TRAIN_SWEDEN', 'ALL', 'TRAIN_SWEDEN_SEASON_TICKETS'],
])('searches the stops of %s with the filter %s, and for season tickets with %s', (operator, zone, season) => {
  expect(mapFromLocalOperatorInBookingToOperatorFilter(operator)).toBe(zone);
  expect(mapFromSeasonTicketOperatorInBookingToOperatorFilter(operator)).toBe(season);
});

test('drops only an unknown operator from the list', async () => {
  fakeNetwork(() =>
    jsonResponse({
      operators: [
        { ...vovav, id: 'NEWCOMER' },
        { ...vovav, infoMessage: null },
      ],
    }),
  );
  expect(await fetchZoneTicketLocalOperators()).toEqual([vovav]);
});

test('asks for an offer in local time and leaves out what wasn’t chosen', async () => {
  const { requests } = fakeNetwork(() => jsonResponse({ products: [], passengerInformation: { passengers: [] } }));
  await fetchZoneTicketOffer(request);
  expect(JSON.stringify(requests[0]?.body)).toBe(
    JSON.stringify({ fromPlace: place, toPlace: place, operator: 'VOVAV', validFrom: '2026-03-05T13:25:00' }),
  );
});

test('passes on an offer with unknown values, but rejects a web page', async () => {
  const odd = { products: [{ id: 'z1' }], passengerInformation: { passengers: [{ type: 'ROBOT' }] } };
  fakeNetwork(() => jsonResponse(odd));
  expect(await fetchZoneTicketOffer(request)).toEqual(odd);
  fakeNetwork(() => new Response('<html>', { headers: { 'content-type': 'text/html' } }));
  await expect(fetchZoneTicketOffer(request)).rejects.toThrow();
});

test('logs no buyer of an order, and starts no season ticket in the past', async () => {
  const odd = { id: 'N1', periodTickets: [], order: { totalPrice: { value: 100 } } };
  const network = fakeNetwork(({ url }) =>
    url.endsWith('/create-order') ? jsonResponse({ id: 'N1' }) : jsonResponse({ ...odd, user: { email: 'kari@x.no' } }),
  );
  const send = globalThis.fetch;
  expect(await createZoneTicketOrder('z1')).toEqual({ id: 'N1' });
  expect(network.requests[0]?.body).toEqual({ periodTicketSelections: [{ id: 'z1' }] });
  expect(await getOrder('N1')).toMatchObject({ id: 'N1' });
  await network.settle();
  expect(network.logs).toHaveLength(1);
  expect(JSON.stringify(network.logs)).not.toContain('kari@x.no');
  fakeNetwork(() => new Response('<html>', { headers: { 'content-type': 'text/html' } }));
  await expect(getOrder('N1')).rejects.toThrow();
  globalThis.fetch = send;

  const before = moment().subtract(1, 'second');
  for (const start of [moment().subtract(30, 'days'), moment(null)]) {
    await createSeasonTicketOrder('s1', start);
    expect(network.requests.at(-1)?.body).toEqual({ productId: 's1', validFrom: expect.any(String) });
    const [, validFrom = ''] = /"validFrom":"([^"]+)/.exec(JSON.stringify(network.requests.at(-1)?.body)) ?? [];
    expect(moment.tz(validFrom, 'Europe/Oslo').isSameOrAfter(before, 'second')).toBe(true);
  }
});

test('reads missing supplements of a season ticket as an empty list', () =>
  expect(mapToAvailableSeasonTicket({ id: 's1', price: 90000 } as SeasonTicketProductRecord)).toEqual({
    id: 's1',
    totalPrice: 90000,
    supplementProducts: [],
  }));
