import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { AppRegion } from '../../../core/texts/AppRegion';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import { toOrderAnswer } from '../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { answerPlanner, findItinerary, toPlace } from '../../../testing/plannerService';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { BookingDetailsDecoder } from '../../../travel/orders/orderRecords';
import { TravelPlannerResponseDecoder } from '../../../travel/search/api/fetchTravelSuggestions';
import { RepeatSingleTicketPurchaseScreen } from './RepeatSingleTicketPurchaseScreen';

const price = (value: number) => ({ value, currency: 'NOK' });
const seat = { accommodationType: 'STANDARD_SEATING', name: 'Sitteplass', price: price(3000) };

/** An order with one chosen place. */
function createOrder({ id = 'N1', total = 16900, chosen = seat as object } = {}) {
  const answer = toOrderAnswer(id, { legs: [{ id: 'leg', accommodation: chosen }], total });
  for (const { segments } of answer.journeys)
    for (const { legs } of segments) for (const leg of legs) Object.assign(leg, { availableAccommodations: [seat] });
  return answer;
}

const BottomTabNavigator = () => <Text>Hjem</Text>;

async function open(order: object, region: AppRegion = AppRegion.Norway) {
  const decoded = BookingDetailsDecoder.decode(order);
  const [from, to] = ['OSL', 'HAM'].map((key) => {
    const { position, name, externalReferences } = toPlace(key);
    return { ...position, userQuery: { searchTerm: name }, externalReferences };
  });
  const url = 'https://local/itinerary/api/travel-planner/search';
  const body = { from, to, date: '2026-12-22T11:00:00' };
  const found = await (await answerPlanner({ url, method: 'POST', headers: {}, body })).json();
  const searched = TravelPlannerResponseDecoder.decode(found);
  if (!decoded.isOk || !searched.isOk) throw new Error('The fixtures are out of date');
  const rebuyItem = { from: { ...from, userQuery: { searchTerm: 'Nationaltheatret' } }, to, region };
  const view = await renderInStack(
    { BottomTabNavigator, Purchase: RepeatSingleTicketPurchaseScreen },
    undefined,
    (store) => store.set(appRegionAtom, region),
  );
  const itinerary = searched.value.suggestions[0];
  await act(() => view.navigation.navigate('Purchase', { bookingDetails: decoded.value, itinerary, rebuyItem }));
  return view;
}

beforeEach(() => AsyncStorage.clear());

test.each([
  [2000, 'Sitteplass + 10\u00a0kr'],
  [5000, 'Sitteplass -20\u00a0kr'],
])('changes a place for %s øre to an ordinary seat: %s', async (value, label) => {
  const network = fakeNetwork();
  await open(createOrder({ chosen: { accommodationType: 'X', name: 'Komfort', price: price(value) } }));
  expect(screen.getByText('Betal 169\u00a0kr')).toBeOnTheScreen();
  network.answer = () => jsonResponse({ message: 'Toget er fullt' }, 409);
  await fireEvent.press(screen.getByRole('button', { name: label }));
  expect(await screen.findByText('Betal 169\u00a0kr')).toBeOnTheScreen();
  network.answer = () => jsonResponse(createOrder({ total: 15900 }));
  await fireEvent.press(screen.getByRole('button', { name: label }));
  expect(await screen.findByText('Betal 159\u00a0kr')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: label })).toBeNull();
  expect(network.requests.at(-1)?.body).toMatchObject({ legId: 'leg', accommodationType: 'STANDARD_SEATING' });
});

test.each([
  ['in a tunnel', networkFailure],
  ['by a backend with too much to do', async () => jsonResponse({}, 429)],
])(
  'allows no payment until the new price is known if the answer to a seat change was lost %s',
  async (_where, tell) => {
    const network = fakeNetwork();
    await open(createOrder({ chosen: { accommodationType: 'X', name: 'Komfort', price: price(2000) } }));
    network.answer = ({ method }) => (method === 'GET' ? tell() : networkFailure());
    await fireEvent.press(screen.getByRole('button', { name: /^Sitteplass/ }));
    await act(settle);
    expect(screen.getByRole('button', { name: /^Betal \d/, busy: true })).toBeOnTheScreen();
    network.answer = () => jsonResponse(createOrder({ total: 17900 }));
    expect(await screen.findByText('Betal 179\u00a0kr', {}, { timeout: 4000 })).toBeOnTheScreen();
  },
);

test('with large text, shows traveller, ticket and seat only after a press', async () => {
  fakeNetwork();
  Dimensions.set({ window: { ...Dimensions.get('window'), fontScale: 2 } });
  await open(createOrder());
  expect(screen.queryByText('Sitteplass')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: /^Reisende, billett og sete/ }));
  expect(screen.getByText('Sitteplass')).toBeOnTheScreen();
});

test.each([
  ['a train that is late since it was booked is still to come', 600_000, 'NOT_CANCELLED', undefined],
  ['one that has left has', -600_000, 'NOT_CANCELLED', /^Avgangen har gått/],
  ['one that is cancelled since doesn’t go', 600_000, 'FULLY_CANCELLED', /^Avgangen er innstilt/],
])('warns if the departure has left or is cancelled: %s', async (_name, fromNow, cancellationStatus, told) => {
  const { legs, ...found } = await findItinerary('OSL');
  const departureRealTime = new Date(Date.now() + fromNow).toISOString();
  const network = fakeNetwork(({ url, body }) => {
    if (!url.includes('/find-by-ids')) return jsonResponse({}, 404);
    const [id] = (body as { ids: string[] }).ids;
    const asTheyRun = legs.map((leg) => ({ ...leg, departureRealTime, cancellationStatus }));
    return jsonResponse({ itineraries: [{ ...found, id, legs: asTheyRun }] });
  });
  await open(createOrder());
  await act(async () => network.settle());
  expect(screen.queryAllByText(/^Avgangen (har|er)/)).toHaveLength(told ? 1 : 0);
  if (told) screen.getByText(told);
});

test('marks a start that differs from last time and hides the old one from screen readers', async () => {
  fakeNetwork();
  await open(createOrder());
  expect(screen.getByText('Nationaltheatret ', { includeHiddenElements: true }).props['aria-hidden']).toBe(true);
  expect(screen.getByLabelText(/^Oslo S–\u200bHamar$/)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Hamar')).toBeNull();
});

test.each(Object.values(AppRegion))(
  'orders a free ticket without payment in %s and remembers the purchase',
  async (region) => {
    const { requests } = fakeNetwork(() => jsonResponse({ status: 'PAID' }));
    const { getRouteName } = await open(createOrder({ id: `free-${region}`, total: 0 }), region);
    expect(screen.queryByText(/^Betal/)).toBeNull();
    await fireEvent.press(screen.getByRole('button', { name: 'Bestill' }));
    await waitFor(() => expect(getRouteName()).toBe('BottomTabNavigator'));
    expect(requests.filter(({ url }) => url.endsWith('/confirm-zero-payment'))).toHaveLength(1);
    expect(requests.filter(({ method }) => method === 'DELETE')).toEqual([]);
    const stored = JSON.parse((await AsyncStorage.getItem('rebuy-single-ticket')) ?? '[]');
    expect(stored).toMatchObject([{ numberOfBuys: 1, region }]);
  },
);
