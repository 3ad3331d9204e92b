import { act, fireEvent, screen } from '@testing-library/react-native';
import { RESET } from 'jotai/utils';
import moment from 'moment-timezone';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { answerPlanner, findItinerary } from '../../../testing/plannerService';
import { renderInStack } from '../../../testing/renderInStack';
import { ItineraryOfferProvider } from '../../../travel/offers/ItineraryOfferProvider';
import { BookingContextProvider } from '../../../travel/orders/BookingContextProvider';
import type { JourneyState } from '../../../travel/search/journeyState';
import { journeyStateAtom } from '../../../travel/search/searchAtoms';
import { TravelPlannerItineraryDetailsScreen } from './TravelPlannerItineraryDetailsScreen';

const Details = () => (
  <ItineraryOfferProvider>
    <BookingContextProvider>
      <TravelPlannerItineraryDetailsScreen />
    </BookingContextProvider>
  </ItineraryOfferProvider>
);
const Opened = () => null;
const screens = {
  Details,
  [MainAppRoute.BOOKING_STACK]: Opened,
  [MainAppRoute.MULTIMODAL_BOOKING_STACK]: Opened,
  [MainAppRoute.TRAVEL_PLANNER_STACK]: Opened,
};

const departureSearchTime = { type: 'departNow' } as const;
const roundTrip = {
  type: 'RoundTrip',
  departureSearchTime,
  returnSearchTime: departureSearchTime,
} as unknown as JourneyState;
const singleTrip = { type: 'SingleTrip', departureSearchTime } as JourneyState;

beforeEach(() => setUserProfileState({ userId: 1, email: 'kari@example.com' } as never));
afterEach(clearLoginState);

test('sells the outbound journey on its own once the return has been given up, also if the login ends', async () => {
  const network = fakeNetwork(answerPlanner);
  const roundTripDirection = { type: 'outward', returnQuery: { journeyState: roundTrip } };
  const itinerary = await findItinerary('OSL');
  let giveUpReturn = () => {};
  let forgetSearch = () => {};
  const { getRouteName, navigation } = await renderInStack(screens, { itinerary, roundTripDirection }, (store) => {
    store.set(journeyStateAtom, roundTrip);
    giveUpReturn = () => store.set(journeyStateAtom, singleTrip);
    forgetSearch = () => store.set(journeyStateAtom, RESET);
  });
  const goOn = async () => {
    await act(async () => network.settle());
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Fortsett' })));
    await act(async () => network.settle());
  };
  await goOn();
  expect(getRouteName()).toBe(MainAppRoute.TRAVEL_PLANNER_STACK);

  await act(async () => {
    giveUpReturn();
    navigation.goBack();
  });
  await act(async () => forgetSearch());
  await goOn();
  expect(getRouteName()).toBe('Details');
  expect(network.requests.filter(({ url }) => url.endsWith('/orders'))).toHaveLength(1);
});

const later = { type: 'departAfter', datetime: moment('2026-12-24T10:00') } as const;

test.each([
  ['a forgotten search', singleTrip, departureSearchTime],
  ['a search with a time for the return', { ...roundTrip, returnSearchTime: later }, later],
])(
  'asks for the whole round trip again once its outbound journey has been forgotten: %s',
  async (_name, search, returnSearchTime) => {
    const network = fakeNetwork(answerPlanner);
    let getSearch = () => search;
    const { navigation } = await renderInStack({ Search: Opened, ...screens }, {}, (store) => {
      store.set(journeyStateAtom, search);
      getSearch = () => store.get(journeyStateAtom);
    });
    const params = { itinerary: await findItinerary('OSL'), roundTripDirection: { type: 'return' } };
    await act(async () => navigation.navigate('Details', params));
    await act(async () => network.settle());
    expect(screen.queryByRole('button', { name: 'Fortsett' })).toBeNull();
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Velg utreise' })));
    expect(getSearch()).toEqual({ type: 'RoundTrip', departureSearchTime, returnSearchTime });
  },
);
