import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { toOrderAnswer } from '../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../testing/fakeNetwork';
import { answerPlanner } from '../../../testing/plannerService';
import { rebuySingleTicket } from '../../../testing/rebuySingleTicket';
import { renderInStack } from '../../../testing/renderInStack';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { ItineraryProvider } from '../../../travel/search/itinerary-context/ItineraryProvider';
import { TravelPlannerFrontSearchField } from '../TravelPlannerFrontSearchField';
import { RebuySingleTicketButton } from './RebuySingleTicketButton';

const order = { ...toOrderAnswer('N1', { legs: [{ id: 'leg' }] }), travellers: [{ id: 't1' }] };

const Alert = () => <Text>{useAlertState().alertState?.message}</Text>;
const { from, to } = rebuySingleTicket;
const withBicycle: RebuySingleTicket = {
  ...rebuySingleTicket,
  ...{ id: '3', to: { ...to, userQuery: { searchTerm: 'Lillehammer' } }, addons: ['bicycle'] },
};
const screens = {
  Front: () => (
    <ScrollView>
      <RebuySingleTicketButton ticket={rebuySingleTicket} style={{}} />
      <RebuySingleTicketButton ticket={{ ...rebuySingleTicket, id: '2', from: to, to: from }} style={{}} />
      <RebuySingleTicketButton ticket={withBicycle} style={{}} />
      <Alert />
    </ScrollView>
  ),
  RepeatPurchaseSingleTicket: () => null,
  TravelPlannerStack: () => null,
};
const card = (end = 'Hamar') => screen.getByRole('button', { name: `Oslo S\u200B–\u200B${end}. Neste avgang` });

async function answer(request: SentRequest): Promise<Response> {
  await new Promise((resolve) => setTimeout(resolve, 100));
  return request.url.includes('/orders') ? jsonResponse(order) : answerPlanner(request);
}

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.useFakeTimers({ now: new Date('2026-12-22T09:00:00Z') });
  await setUserProfileState({ firstName: 'Kari', lastName: 'Nordmann', email: 'kari@example.com' } as UserProfile);
});
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('two quick presses order the next departure only once and open the order', async () => {
  const { requests } = fakeNetwork(answer);
  const { navigation } = await renderInStack(screens);
  const pressed = card();
  await fireEvent.press(pressed);
  await fireEvent.press(pressed);
  await wait(2000);
  expect(requests.filter(({ method, url }) => method === 'POST' && url.endsWith('/orders'))).toHaveLength(1);
  expect(navigation.getCurrentRoute()).toMatchObject({
    params: { bookingDetails: { id: 'N1' }, rebuyItem: { id: '1' }, fromHomeScreen: false },
  });
});

test('opens the order of the journey pressed last, whichever arrives first', async () => {
  fakeNetwork(answer);
  const { navigation } = await renderInStack(screens);
  await fireEvent.press(card());
  await wait(50);
  await fireEvent.press(screen.getByRole('button', { name: 'Hamar\u200B–\u200BOslo S. Neste avgang' }));
  await wait(2000);
  expect(navigation.getCurrentRoute()).toMatchObject({ params: { rebuyItem: { id: '2' } } });
});

const Search = () => (
  <ItineraryProvider>
    <TravelPlannerFrontSearchField onToAndFromSelected={() => {}} />
    <screens.Front />
  </ItineraryProvider>
);

test('stays on the search if the traveller has begun one meanwhile', async () => {
  fakeNetwork(answer);
  const { getRouteName } = await renderInStack({ ...screens, Front: Search });
  await fireEvent.press(card());
  await fireEvent(screen.getByLabelText(/^Reise fra/), 'focus');
  await wait(2000);
  expect(getRouteName()).toBe('Front');
});

test('allows another press after a minute without an answer, and deletes the late order', async () => {
  let arrive = () => {};
  const { requests } = fakeNetwork((request) =>
    request.url.endsWith('/orders')
      ? new Promise((resolve) => {
          arrive = () => resolve(jsonResponse(order));
        })
      : answer(request),
  );
  const { getRouteName } = await renderInStack(screens);
  await fireEvent.press(card());
  await wait(50_000);
  expect(screen.getByLabelText('Laster ordre')).toBeOnTheScreen();
  await wait(11_000);
  expect(screen.queryByLabelText('Laster ordre')).toBeNull();
  expect(screen.getByText(/^Prøv å kjøpe billetten ved å søke/)).toBeOnTheScreen();
  arrive();
  await wait(2000);
  expect(requests.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
  expect(getRouteName()).toBe('Front');
});

test.each([
  ['is signed out', false, 'Hamar'],
  ['had a bicycle with them the last time', true, 'Lillehammer'],
])('shows the next departures instead of ordering for a traveller who %s', async (_who, isSignedIn, end) => {
  if (!isSignedIn) await clearLoginState();
  const { requests } = fakeNetwork(answer);
  const { navigation } = await renderInStack(screens);
  await fireEvent.press(card(end));
  await wait(1000);
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ screen: expect.any(String) });
  expect(requests.filter(({ url }) => url.includes('/orders'))).toEqual([]);
});
