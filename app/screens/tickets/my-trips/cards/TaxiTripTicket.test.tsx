import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { userIdAtom } from '../../../../core/session/userIdAtom';
import { appStore } from '../../../../core/state/appStore';
import { setLanguage } from '../../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { renderInStack } from '../../../../testing/renderInStack';
import { followActiveTrips, useActiveTrips } from '../../../../travel/trips/trips-state/activeTrips';
import { TaxiTripTicket } from './TaxiTripTicket';

function Home() {
  const activeTrips = useActiveTrips();
  const rides = activeTrips.state === 'hasValue' ? activeTrips.contents.taxiTrips : [];
  return rides.map((trip) => <TaxiTripTicket key={trip.tripId} trip={trip} />);
}

/** Opens the home screen for a signed-in traveller. Only the taxi service responds. */
async function open(answer: () => Response) {
  setLanguage('no');
  const { requests } = fakeNetwork(({ url }) => (url.endsWith('/active-trips') ? answer() : jsonResponse({}, 404)));
  appStore.set(userIdAtom, '1');
  stop = followActiveTrips();
  await renderInStack({ Home });
  return () => requests.filter(({ url }) => url.endsWith('/active-trips')).length;
}

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

let stop = () => {};
beforeEach(() => void jest.useFakeTimers());
afterEach(async () => {
  await act(async () => appStore.set(userIdAtom, null));
  stop();
  jest.useRealTimers();
});

test('removes a taxi on its way only after two answers without that taxi', async () => {
  const requestedPickupTime = moment().format();
  const trip = { tripId: 't1', from: 'Storgata 5', to: 'Kirkeveien 1', status: 'ON_ITS_WAY', requestedPickupTime };
  const answers = [[trip], [], [trip], [trip], [], null, []];
  await open(() => {
    const trips = answers.shift();
    return trips ? jsonResponse({ trips }) : jsonResponse({}, 500);
  });
  const isThereAfter = async (seconds: number) => {
    await pass(seconds);
    return screen.queryAllByText(/Storgata 5/).length > 0;
  };
  const seen = [];
  for (const seconds of [0, 16, 16, 16, 5, 16]) seen.push(await isThereAfter(seconds));
  expect([seen, answers]).toEqual([[true, true, true, true, true, false], []]);
});

test.each([
  ['whoever looks at the home screen sees that the taxi is there', 'ON_ITS_WAY', 0, 1],
  ['nobody asks for a taxi that comes tomorrow', 'UNASSIGNED', 24, 0],
])('updates a taxi’s card only when the ride is near: %s', async (_name, status, hours, questions) => {
  const requestedPickupTime = moment().add(hours, 'hours').format();
  const trip = { tripId: 't1', from: 'Storgata 5', to: 'Kirkeveien 1', requestedPickupTime };
  const statuses = [status];
  const countQuestions = await open(() =>
    jsonResponse({ trips: [{ ...trip, status: statuses.shift() ?? 'ARRIVED' }] }),
  );
  await pass(16);
  expect(countQuestions()).toBe(1 + questions);
  expect(screen.queryAllByText('Taxien har kommet')).toHaveLength(questions);
});
