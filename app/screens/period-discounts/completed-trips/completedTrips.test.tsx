import { act, fireEvent, screen } from '@testing-library/react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { setUserId } from '../../../core/session/userId';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { StepfareCompletedTripsScreen } from './StepfareCompletedTripsScreen';

const trip = (orderId: string, to: string) => {
  const { itinerary, ...others } = boughtTrip({ orderId });
  return { ...others, itinerary: { ...itinerary, id: orderId, to: { displayName: to } } };
};
const answerTrips = (trips: object[]) => () => jsonResponse({ trips, tickets: [] });

async function open(
  orderIds: string[],
  answer: (request: SentRequest) => Response | Promise<Response>,
  departureTime = '2026-03-02T08:00:00+01:00',
) {
  setUserId(42);
  const network = fakeNetwork(answer);
  const stepfareTrips = orderIds.map((orderId) => ({ orderId, price: 1, departureTime, arrivalTime: departureTime }));
  const period = { startDate: '2026-03-01T08:00:00+01:00', endDate: '2026-03-31T08:00:00+02:00' };
  await renderInStack({ StepfareCompletedTripsScreen }, { stepfareTrips, ...period });
  return network;
}

test('counts all trips, lists those it finds and sends a receipt for each', async () => {
  const network = await open(['A', 'B', 'C'], answerTrips([trip('A', 'Hamar'), trip('X', 'Ski'), trip('B', 'Moss')]));
  expect(await screen.findByText('3 fullførte reiser')).toBeOnTheScreen();
  expect(screen.getByText('1. mars 2026–31. mars 2026')).toBeOnTheScreen();
  expect(screen.getAllByText(/^Oslo S\u200B–/).map(({ children }) => children[0])).toEqual([
    'Oslo S\u200B–\u200BHamar',
    'Oslo S\u200B–\u200BMoss',
  ]);
  await fireEvent.press(screen.getAllByRole('button', { name: 'Send kvittering' })[1] as never);
  await fireEvent.changeText(screen.getByLabelText('E-postadresse'), 'kari@example.com');
  await fireEvent.press(screen.getAllByRole('button', { name: 'Send kvittering' }).at(-1) as never);
  expect(network.requests.at(-1)?.body).toEqual({ orderId: 'B', email: 'kari@example.com' });
});

test.each([
  [
    'a message',
    () => jsonResponse({ message: 'Billettsystemet er stengt.' }, 503),
    'Billettsystemet er stengt. Prøv igjen senere.',
  ],
  ['none of the trips', answerTrips([trip('X', 'Ski')]), 'Vi fant dem ikke nå. Prøv igjen senere.'],
])('explains missing trips when %s comes back', async (_name, answer, text) => {
  await open(['A'], answer);
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

const old = { ...trip('Y', 'Moss'), latestValidTo: '2026-02-01T09:00:00+01:00' };
const wayBack = { ...trip('A', 'Oslo S'), itinerary: trip('back', 'Oslo S').itinerary };

test.each([
  ['newer ones', ['A', 'B'], trip('X', 'Ski')],
  ['the way back of their order', ['A'], wayBack],
])('finds trips of an old period behind %s, without loading older pages', async (_what, orders, newer) => {
  const pages = [[newer], [trip('A', 'Hamar'), old], [trip('Z', 'Ås')]];
  const network = await open(orders, ({ url }) => {
    if (!url.includes('/completed?')) return jsonResponse({ trips: [], tickets: [] });
    const page = Number(new URL(url).searchParams.get('cursor'));
    return jsonResponse({ trips: pages[page], tickets: [], nextCursor: page + 1 });
  });
  expect(await screen.findByText('Oslo S\u200B–\u200BHamar')).toBeOnTheScreen();
  expect(network.requests.filter(({ url }) => url.includes('/completed?'))).toHaveLength(2);
});

test('doesn’t search older pages for a trip in the future', async () => {
  const answer = ({ url }: SentRequest) =>
    jsonResponse({ trips: [], tickets: [{}], nextCursor: Number(new URL(url).searchParams.get('cursor')) + 1 });
  const network = await open(['A'], answer, '2099-03-02T08:00:00+01:00');
  expect(await screen.findByText('Vi fant dem ikke nå. Prøv igjen senere.')).toBeOnTheScreen();
  expect(network.requests.filter(({ url }) => url.includes('/completed?'))).toHaveLength(1);
});

test('loads trips again when the network is back', async () => {
  let isOnline = false;
  await open(['A'], () => (isOnline ? answerTrips([trip('A', 'Hamar')])() : networkFailure()));
  expect(await screen.findByText('Vi fant dem ikke nå. Prøv igjen senere.')).toBeOnTheScreen();
  isOnline = true;
  await act(async () => retryFailedReads());
  expect(await screen.findByText('Oslo S\u200B–\u200BHamar')).toBeOnTheScreen();
});
