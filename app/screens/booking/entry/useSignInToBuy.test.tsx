import { act, fireEvent, screen } from '@testing-library/react-native';
import { createStore } from 'jotai';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { toOrderAnswer } from '../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { ItineraryOfferProvider, type ItineraryOfferRemoteData } from '../../../travel/offers/ItineraryOfferProvider';
import { BookingContextProvider } from '../../../travel/orders/BookingContextProvider';
import { ItineraryDetailsFooter } from './ItineraryDetailsFooter';

// Pressing this text signs in. The real sign-in has tests of its own.
jest.mock('../../user-account/login/BottomLoginModal', () => ({
  BottomLoginModal: ({ isVisible, onValueConfirmed }: { isVisible: boolean; onValueConfirmed: () => void }) => {
    const { Text } = jest.requireActual('react-native');
    return isVisible ? <Text onPress={onValueConfirmed}>Logg inn</Text> : null;
  },
}));

const toOffer = (value: number) =>
  ({
    type: 'success',
    offer: {
      itineraryId: 'journey',
      bookability: { type: 'FULLY_BOOKABLE' },
      shouldShowNewDesign: true,
      minimumPrice: { value, currency: 'NOK' },
      segmentOffers: [
        {
          ...{ id: 'A', legIds: ['A'], bookability: { type: 'BOOKABLE' }, groups: [] },
          priceConfigurations: [
            { id: 'ticket', soldOut: false, discountInfos: [], totalPrice: { value, currency: 'NOK' } },
          ],
        },
      ],
    },
  }) as unknown as ItineraryOfferRemoteData;

const [departure, arrival] = ['2026-12-22T11:00:00', '2026-12-22T12:00:00'];
const [from, to] = [{ displayName: 'Drammen' }, { displayName: 'Hamar' }];
const totalDuration = { days: 0, hours: 1, minutes: 0 };
const legs = [{ id: 'A', mode: 'WALK', from, to }];
const itinerary = { id: 'journey', departure, arrival, from, to, totalDuration, legs };
function Details() {
  const { id, price = { type: 'loading' } } = useRouteParams<{ id: string; price: ItineraryOfferRemoteData }>();
  return (
    <ItineraryOfferProvider>
      <BookingContextProvider>
        <ItineraryDetailsFooter itinerary={{ ...itinerary, id } as never} itineraryOfferRemoteData={price} />
      </BookingContextProvider>
    </ItineraryOfferProvider>
  );
}
const Purchase = () => null;

afterEach(clearLoginState);

test.each([
  ['at the price that was seen, it', 'journey', 14900, MainAppRoute.BOOKING_STACK, 1],
  ['at another price, nothing', 'journey', 9900, 'Details', 0],
  ['for another departure, nothing', 'later', 14900, 'Details', 0],
])('a purchase that reloads its price after sign-in: %s goes on by itself', async (_name, id, value, route, orders) => {
  await clearLoginState();
  const network = fakeNetwork(({ method }) => jsonResponse(method === 'POST' ? { id: 'N1' } : toOrderAnswer('N1')));
  let store = createStore();
  const screens = { Details, [MainAppRoute.BOOKING_STACK]: Purchase };
  const { navigation, getRouteName } = await renderInStack(
    screens,
    { id: 'journey', price: toOffer(14900) },
    (created) => {
      store = created;
    },
  );
  const learn = (price: ItineraryOfferRemoteData, ofId = 'journey') =>
    act(async () => navigation.navigate('Details', { id: ofId, price }));
  await fireEvent.press(screen.getByRole('button', { name: 'Fortsett' }));
  await act(async () => {
    setUserProfileState({ userId: 1, email: 'kari@example.com' } as never);
    store.set(userIdAtom, '1');
  });
  await learn({ type: 'loading' });
  await fireEvent.press(screen.getByText('Logg inn'));
  await learn({ type: 'failure', isUnanswered: true });
  screen.getByRole('button', { name: 'Hent prisen på nytt' });
  await learn(toOffer(value), id);
  await act(async () => network.settle());
  expect(getRouteName()).toBe(route);
  expect(network.requests.filter(({ method }) => method === 'POST')).toHaveLength(orders);
  expect(screen.queryAllByText(/^Prisen er endret til 99\skr/)).toHaveLength(value === 9900 ? 1 : 0);
});
