import { act, screen } from '@testing-library/react-native';
import { useAtomValue } from 'jotai';
import moment from 'moment-timezone';
import { appStore } from '../../../../core/state/appStore';
import { setLanguage } from '../../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { renderInStack } from '../../../../testing/renderInStack';
import {
  activeTaxiTripsAtom,
  changeTravellerOfTaxis,
  loadActiveTaxiTrips,
} from '../../../../travel/trips/trips-state/activeTaxiTrips';
import { TaxiTripTicket } from './TaxiTripTicket';

const Home = () =>
  useAtomValue(activeTaxiTripsAtom, { store: appStore }).map((trip) => (
    <TaxiTripTicket key={trip.tripId} trip={trip} />
  ));

afterEach(() => jest.useRealTimers());

test('a taxi on its way stays when one answer lacks it, and goes with the next', async () => {
  jest.useFakeTimers();
  setLanguage('no');
  const requestedPickupTime = moment().format();
  const trip = { tripId: 't1', from: 'Storgata 5', to: 'Kirkeveien 1', status: 'ON_ITS_WAY', requestedPickupTime };
  const answers = [[trip], [], [trip], [trip], [], null, []];
  fakeNetwork(() => {
    const trips = answers.shift();
    return trips ? jsonResponse({ trips }) : jsonResponse({}, 500);
  });
  changeTravellerOfTaxis('1');
  await renderInStack({ Home });
  const isThereAfter = async (seconds: number) => {
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    return screen.queryAllByText(/Storgata 5/).length > 0;
  };
  await act(async () => loadActiveTaxiTrips(true));
  const seen = [];
  for (const seconds of [0, 16, 16, 16, 5, 16]) seen.push(await isThereAfter(seconds));
  expect([seen, answers]).toEqual([[true, true, true, true, true, false], []]);
  await act(async () => changeTravellerOfTaxis(null));
});

test.each([
  ['whoever looks at the home screen sees that the taxi is there', 'ON_ITS_WAY', 0, 1],
  ['nobody asks for a taxi that comes tomorrow', 'UNASSIGNED', 24, 0],
])('%s', async (_name, status, hours, questions) => {
  jest.useFakeTimers();
  setLanguage('no');
  changeTravellerOfTaxis('1');
  const requestedPickupTime = moment().add(hours, 'hours').format();
  const trip = { tripId: 't1', from: 'Storgata 5', to: 'Kirkeveien 1', status, requestedPickupTime };
  const network = fakeNetwork(() => jsonResponse({ trips: [{ ...trip, status: 'ARRIVED' }] }));
  appStore.set(activeTaxiTripsAtom, [trip]);
  await renderInStack({ Home });
  await act(() => jest.advanceTimersByTimeAsync(16_000));
  expect(network.requests).toHaveLength(questions);
  expect(screen.queryAllByText('Taxien har kommet')).toHaveLength(questions);
  await act(async () => changeTravellerOfTaxis(null));
});
