import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { retryAfterReturn } from '../../../core/remoteData/failedReads';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { exampleOlderTicket } from '../../../testing/exampleOlderTicket';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { followActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { refreshCompletedTrips } from '../../../travel/trips/trips-state/completedTrips';
import { MyTripsScreen } from './MyTripsScreen';

const to = (name: string, more: object = {}) => {
  const trip = boughtTrip({ orderId: name, ...more });
  return { ...trip, itinerary: { ...trip.itinerary, to: { displayName: name } } };
};
const many = (name: string, count: number) => Array.from({ length: count }, (_, index) => to(`${name}${index}`));
const title = (name: string) => `Oslo S\u200B–\u200B${name}`;

/** Fakes the backend's lists, keyed by the end of their URL. */
function serve(answers: Record<string, object[]>) {
  const network = fakeNetwork();
  network.answer = ({ url }) => {
    const end = Object.keys(answers).find((one) => url.endsWith(one));
    const cursor = Number(/cursor=(\d+)/.exec(url)?.[1] ?? 0);
    return jsonResponse(end ? { tickets: [], trips: answers[end], nextCursor: cursor + 1 } : []);
  };
  return network;
}

let stop = () => {};
beforeEach(() => {
  setUserId('42');
  appStore.set(userIdAtom, '42');
});
afterEach(async () => {
  stop();
  clearUserId();
  await act(async () => appStore.set(userIdAtom, null));
});

let screenStore = appStore;
const open = async () => {
  await renderInStack({ MyTripsScreen }, undefined, (store) => {
    screenStore = store;
  });
  return userEvent.setup();
};

test('loads completed trips page by page, and starts over when the list is reopened', async () => {
  serve({ '/completed?usePagination=true': many('A', 20), 'cursor=1': [to('B')], '/cancelled': [] });
  const user = await open();
  await user.press(screen.getByRole('tab', { name: 'Fullførte' }));
  await waitFor(() => expect(screen.getByText(title('A0'))).toBeOnTheScreen());
  await user.press(screen.getByRole('button', { name: 'Vis flere' }));
  await waitFor(() => expect(screen.getByText(title('B'))).toBeOnTheScreen());
  await act(async () => refreshCompletedTrips()); // as on return to the app
  expect(screen.getByText(title('A19'))).toBeOnTheScreen();
  expect(screen.getByText(title('B'))).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Vis flere' })).toBeNull();

  await user.press(screen.getByRole('tab', { name: 'Avbestilte' }));
  await waitFor(() => expect(screen.getByText('Ingen reiser her ennå')).toBeOnTheScreen());
  await user.press(screen.getByRole('tab', { name: 'Fullførte' }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Vis flere' })).toBeOnTheScreen());
  expect(screen.getAllByText(title('A0'))).toHaveLength(1);
  expect(screen.queryByText(title('B'))).toBeNull();
});

test('an unreadable completed trip doesn’t hide older ones', async () => {
  serve({ '/completed?usePagination=true': [...many('A', 19), { orderId: 'unreadable' }], 'cursor=1': [to('B')] });
  const user = await open();
  await user.press(screen.getByRole('tab', { name: 'Fullførte' }));
  await user.press(await waitFor(() => screen.getByRole('button', { name: 'Vis flere' })));
  await waitFor(() => expect(screen.getByText(title('B'))).toBeOnTheScreen());
});

test('loads a failed list again when the network or the traveller returns', async () => {
  const network = fakeNetwork(networkFailure);
  appStore.set(userIdAtom, '44'); // a traveller whose trips have never been loaded
  const user = await open();
  await user.press(screen.getByRole('tab', { name: 'Avbestilte' }));
  await waitFor(() => expect(network.requests).not.toEqual([]));
  serve({ '/cancelled': [to('A')] });
  await act(async () => retryAfterReturn());
  await waitFor(() => expect(screen.getByText(title('A'))).toBeOnTheScreen());
});

test('adds a page that failed to load once the network is back', async () => {
  const answers = { '/completed?usePagination=true': many('A', 20), 'cursor=1': [to('B')] };
  const { answer } = serve(answers);
  const user = await open();
  await user.press(screen.getByRole('tab', { name: 'Fullførte' }));
  const more = await waitFor(() => screen.getByRole('button', { name: 'Vis flere' }));
  const network = fakeNetwork(networkFailure);
  await user.press(more);
  await waitFor(() => expect(network.requests).not.toEqual([]));
  network.answer = answer;
  await act(async () => retryAfterReturn());
  await waitFor(() => expect(screen.getByText(title('B'))).toBeOnTheScreen());
  expect(screen.getByText(title('A0'))).toBeOnTheScreen();
});

test('keeps the tickets after an empty answer, but not for another traveller', async () => {
  const answers = { '/users/42/trips': [to('A'), to('B')], '/users/43/trips': [] };
  const network = serve(answers);
  stop = followActiveTrips();
  await open();
  await waitFor(() => expect(screen.getByText(title('A'))).toBeOnTheScreen());

  answers['/users/42/trips'] = [];
  for (const hasInternet of [false, true]) await act(async () => appStore.set(hasUserInternetAtom, hasInternet));
  await waitFor(() => expect(network.requests.filter(({ url }) => url.endsWith('/trips'))).toHaveLength(2));
  expect(screen.getByText(title('A'))).toBeOnTheScreen();

  await act(async () => {
    for (const store of [appStore, screenStore]) store.set(userIdAtom, '43');
  });
  await waitFor(() => expect(screen.getByText('Du har ingen aktive billetter')).toBeOnTheScreen());
  expect(screen.queryByText(title('A'))).toBeNull();
});

test('updates an open card when the journey ends, and no longer offers to move the ticket here', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-05T14:34:40+01:00') });
  const elsewhere = { validations: [validation({ belongsTo: { belongsOn: 'OTHER_DEVICE' } })] };
  serve({ '/users/42/trips': [to('A', elsewhere)] });
  stop = followActiveTrips();
  await open();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText(/^Avgang 5\. mars/);
  screen.getByText('Flytt hit');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  screen.getByText(/^Fullført 5\. mars/);
  expect(screen.queryByText('Flytt hit')).toBeNull();
  jest.useRealTimers();
});

test('a completed ticket that is still valid for a later train can’t be moved here', async () => {
  const [validFrom, validTo] = [3, 2].map((hours) => moment().subtract(hours, 'hours').format());
  const legs = [{ departureTime: validFrom, arrivalTime: validTo, cancellationInfo: 'Innstilt' }];
  const ticket = exampleOlderTicket({ validFrom, validTo, legs, belongsToThisDevice: false });
  fakeNetwork(({ url }) =>
    jsonResponse(url.includes('/completed') ? { tickets: [ticket], trips: [], nextCursor: 1 } : []),
  );
  const user = await open();
  await user.press(screen.getByRole('tab', { name: 'Fullførte' }));
  await waitFor(() => expect(screen.getByText('Aktiv')).toBeOnTheScreen());
  expect(screen.queryByText('Flytt hit')).toBeNull();
});

test('updates the card as soon as the ticket becomes valid', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-05T13:59:58+01:00') });
  const zones = { type: 'SINGLE_TICKET_ZONE_BASED', zones: ['Sone 1'] };
  serve({ '/users/46/trips': [boughtTrip({ itinerary: undefined, seasonAndZoneTicketInformation: zones })] });
  appStore.set(userIdAtom, '46');
  stop = followActiveTrips();
  await open();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText(/^Starter/);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  screen.getByText(/^Gyldig til/);
  jest.useRealTimers();
});

test('shows that the tickets couldn’t be loaded even if there is a taxi', async () => {
  const taxi = {
    tripId: 't1',
    from: 'Frogner',
    to: 'Majorstuen',
    status: 'ASSIGNED',
    requestedPickupTime: '2026-03-05',
  };
  fakeNetwork(({ url }) =>
    url.endsWith('/active-trips')
      ? jsonResponse({ trips: [taxi] })
      : jsonResponse({}, url.endsWith('/trips') ? 500 : 200),
  );
  appStore.set(userIdAtom, '45');
  stop = followActiveTrips();
  const user = await open();
  await waitFor(() => expect(screen.getByText(/Majorstuen/)).toBeOnTheScreen());
  await waitFor(() => expect(screen.getByText(/^Vi fikk ikke hentet billettene dine/)).toBeOnTheScreen());
  expect(screen.queryByText(/^Sist oppdatert/)).toBeNull();
  serve({ '/users/45/trips': [to('A')] });
  await user.press(screen.getByRole('button', { name: 'Prøv igjen' }));
  await waitFor(() => expect(screen.getByText(title('A'))).toBeOnTheScreen());
  expect(screen.queryByText(/^Vi fikk ikke hentet billettene dine/)).toBeNull();
});
