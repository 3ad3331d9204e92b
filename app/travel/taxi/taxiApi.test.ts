import { clearUserId, setUserId } from '../../core/session/userId';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import type { TaxiRoute } from './TaxiAddress';
import {
  fetchEstimatedTravelTime,
  fetchTripStatusForActiveTrip,
  postAnonymousPriceRequest,
  postPriceRequest,
} from './taxiApi';

const address = {
  street: 'Storgata',
  houseNumber: '5',
  district: 'Oslo',
  postalCode: '0150',
  latitude: 59.9,
  longitude: 10,
};
const route: TaxiRoute = { from: address, to: { ...address, street: 'Kirkeveien' } };
const { street: _street, ...others } = address;
const body = {
  origin: { streetName: 'Storgata', ...others },
  destination: { streetName: 'Kirkeveien', ...others },
  arriveAt: '2026-12-22T12:00:00+01:00',
};

test('prices are asked for by name, or by nobody', async () => {
  const network = fakeNetwork(() => jsonResponse([]));
  await postAnonymousPriceRequest(route, body.arriveAt);
  setUserId('7');
  await postPriceRequest(route, body.arriveAt);
  clearUserId();
  expect(network.requests.map(({ url, body: sent }) => [new URL(url).pathname, sent])).toEqual([
    ['/taxi/price-request/anonymous', body],
    ['/taxi/price-request/7', { userId: '7', ...body }],
  ]);
});

test('the way by car is a number of seconds or unknown, never a failure', async () => {
  const answers = [
    () => jsonResponse({ routes: [{ durationInSeconds: 600 }] }),
    () => jsonResponse({ routes: [] }),
    networkFailure,
  ];
  const network = fakeNetwork(() => (answers.shift() ?? networkFailure)());
  const ask = () => fetchEstimatedTravelTime([59.91, 10.75], [60.0, 11.0]);
  expect([await ask(), await ask(), await ask()]).toEqual([600, undefined, undefined]);
  expect(network.requests[0]?.url).toMatch(/\/location\/routing\/v1\?from=59\.91,10\.75&to=60,11$/);
});

test('whoever has no taxi has no status', async () => {
  fakeNetwork(() => new Response(null, { status: 204 }));
  expect(await fetchTripStatusForActiveTrip()).toBeUndefined();
});
