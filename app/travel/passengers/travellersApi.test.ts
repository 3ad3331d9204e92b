/*
 * Runs the traveller requests against a fake network that records what is sent and returns a
 * prepared answer. The tests cover both directions: decoding JSON into passengers, and turning a
 * passenger into the body of a request. The signed-in user id is state that the tests share, so it
 * is cleared after each one, and tests that need a user set it themselves.
 */
import moment from 'moment-timezone';
import { clearUserId, setUserId } from '../../core/session/userId';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import type { Passenger } from './Passenger';
import {
  addTraveller,
  deleteTraveller,
  fetchTravellers,
  getCreateTravellerRequestFromPassenger,
  updateTraveller,
} from './travellersApi';

// Birth dates are formatted in moment's default time zone. Fixing it makes the results the same on
// a machine in another zone.
beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
afterAll(() => void moment.tz.setDefault());
afterEach(clearUserId);

/**
 * The null `age` must disappear on the way to a passenger: the expected passenger below has no
 * `age`, and a null there would fail the comparison.
 */
const ola = { id: 42, name: 'Ola', age: null, birthDate: '2016-12-23', categories: [{ type: 'child' }], isUser: false };
const request = getCreateTravellerRequestFromPassenger({ id: '', displayName: 'Ola', categories: [] });

test('the saved travellers become passengers', async () => {
  const { requests } = fakeNetwork(() => jsonResponse({ travellers: [ola] }));
  const [passenger] = await fetchTravellers(7);
  expect(requests[0]?.url).toMatch(/\/user\/users\/7\/travellers$/);
  expect(passenger).toEqual({
    id: '42',
    displayName: 'Ola',
    birthdate: '2016-12-23',
    categories: [{ type: 'child' }],
    isUser: false,
    isSavedTraveller: true,
  });
});

// An empty list would look like a user without saved travellers, so each of these failures has to
// reach the caller.
test.each([
  ['no network', networkFailure],
  ['an error status', () => jsonResponse({}, 500)],
  ['an unreadable answer', () => jsonResponse({ travellers: 'none' })],
])('rejects instead of returning no travellers after %s', async (_name, answer) => {
  fakeNetwork(answer);
  await expect(fetchTravellers('7')).rejects.toBeDefined();
});

test('drops only unknown categories and unreadable travellers from the list', async () => {
  // The wizard stays without its category, but a numeric name makes the third entry unreadable, so
  // two of the three remain.
  const wizard = { ...ola, id: 43, categories: [{ type: 'wizard' }] };
  fakeNetwork(() => jsonResponse({ travellers: [ola, wizard, { ...ola, name: 17 }] }));
  expect(await fetchTravellers('7')).toMatchObject([
    { id: '42', categories: [{ type: 'child' }] },
    { id: '43', categories: [] },
  ]);
});

test('changes saved travellers only if a user is signed in', async () => {
  const { requests } = fakeNetwork(() => jsonResponse(ola));
  // Wrapped in functions so that nothing is called before the loop, which runs them while nobody
  // is signed in.
  for (const change of [() => addTraveller(request), () => updateTraveller(17, request), () => deleteTraveller(17)]) {
    await expect(change()).rejects.toThrow('User is not logged in');
  }
  expect(requests).toEqual([]);
  // The slash shows that the id is encoded: as `a%2Fb` it stays one segment of the path.
  setUserId('a/b');
  await addTraveller(request);
  await updateTraveller(17, request);
  await deleteTraveller(17);
  expect(requests.map(({ method, url }) => `${method} ${url.split('/users/')[1]}`)).toEqual([
    'POST a%2Fb/travellers',
    'PUT a%2Fb/travellers/17',
    'DELETE a%2Fb/travellers/17',
  ]);
});

test('rejects if the answer holds no traveller', async () => {
  setUserId('7');
  fakeNetwork(() => jsonResponse(null));
  await expect(addTraveller(request)).rejects.toThrow('Failed to decode saved passenger');
});

test('sends the date of birth in Norwegian time, without personnel rights', () => {
  const passenger: Passenger = {
    id: '1',
    birthdate: '1990-05-16T23:30:00.000Z',
    categories: [{ type: 'personnel_ticket', selectedContractUuid: '', contractsForUser: [], typeOfContract: '' }],
  };
  expect(JSON.stringify(getCreateTravellerRequestFromPassenger(passenger))).toBe(
    '{"name":"","birthDate":"1990-05-17","categories":[],"isUser":false}',
  );
});
