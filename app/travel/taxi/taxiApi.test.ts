import { doLogOut, startLogin } from '../../core/auth/loginInfo';
import { clearUserId, setUserId } from '../../core/session/userId';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import type { TaxiRoute } from './TaxiAddress';
import {
  fetchEstimatedTravelTime,
  fetchTaxiActiveTrips,
  fetchTaxiCompletedTrips,
  fetchTripStatusForActiveTrip,
  getPaymentStatus,
  postAnonymousPriceRequest,
  postPriceRequest,
} from './taxiApi';

jest.mock('../../platform/identityClient', () => ({ refresh: () => Promise.reject(new Error('Down')) }));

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

test('asks for taxi prices anonymously or with the user ID', async () => {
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

test('returns the travel time by car, or undefined if it is unknown or the call fails', async () => {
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

test('returns no status if there is no active taxi', async () => {
  fakeNetwork(() => new Response(null, { status: 204 }));
  expect(await fetchTripStatusForActiveTrip()).toBeUndefined();
});

test('rejects instead of reporting no taxi while no access token is available', async () => {
  const network = fakeNetwork(() => jsonResponse({ trips: [], status: 'CANCEL' }));
  await startLogin({ accessToken: '', refreshToken: 'r1', issuer: '' });
  const questions = [
    fetchTaxiActiveTrips,
    fetchTaxiCompletedTrips,
    fetchTripStatusForActiveTrip,
    () => getPaymentStatus('o1'),
  ];
  await Promise.all(questions.map((ask) => expect(ask()).rejects.toThrow('Down')));
  expect(network.requests).toEqual([]);
  await doLogOut();
});
