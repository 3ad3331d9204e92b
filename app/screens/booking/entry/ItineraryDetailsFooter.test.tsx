import { act, fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { Text } from 'react-native';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import { toOrderAnswer } from '../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { getBookableLegsText } from '../../../travel/itineraries/PartiallyBookableInfoBox';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { ItineraryOfferProvider, type ItineraryOfferRemoteData } from '../../../travel/offers/ItineraryOfferProvider';
import { BookingContextProvider } from '../../../travel/orders/BookingContextProvider';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { passengersTravelPlannerAtom } from '../../../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
import type { RoundTripDirection } from '../../../travel/search/useOpenItinerary';
import { ItineraryDetailsFooter } from './ItineraryDetailsFooter';
import { getPriceFromSelectedOffers } from './roundTripOffers';

const leg = (id: string) => ({
  ...{ id, mode: 'TRAIN', from: { displayName: `${id}1` }, to: { displayName: `${id}2` } },
  departureScheduled: moment().add(1, 'hour').format(),
});
const itinerary = {
  id: 'itinerary',
  departure: '2026-12-22T11:00:00',
  arrival: '2026-12-22T12:00:00',
  from: { displayName: 'Drammen' },
  to: { displayName: 'Hamar' },
  totalDuration: { days: 0, hours: 1, minutes: 0 },
  legs: ['A', 'B', 'C'].map(leg),
} as unknown as ItineraryV2;

const segment = (id: string, type = 'BOOKABLE') => ({
  id,
  legIds: [id],
  bookability: { type },
  groups: [],
  priceConfigurations: [
    { id: `ticket-${id}`, soldOut: false, discountInfos: [], totalPrice: { value: 14900, currency: 'NOK' } },
  ],
});

function toOffer(type: string, more: object = {}): ItineraryOffer {
  const minimumPrice = { value: 14900, currency: 'NOK' };
  return {
    itineraryId: 'itinerary',
    bookability: { type },
    shouldShowNewDesign: true,
    minimumPrice,
    segmentOffers: [segment('A')],
    ...more,
  } as unknown as ItineraryOffer;
}
const success = (type: string, more?: object): ItineraryOfferRemoteData => ({
  type: 'success',
  offer: toOffer(type, more),
});

interface Shown {
  data: ItineraryOfferRemoteData;
  roundTripDirection?: RoundTripDirection;
  outbound?: ItineraryOfferRemoteData;
}
const wayOut = { ...itinerary, id: 'way out' } as ItineraryV2;

function Details() {
  const { data = { type: 'loading' }, roundTripDirection, outbound } = useRouteParams<Shown>();
  return (
    <ItineraryOfferProvider>
      <BookingContextProvider>
        <ItineraryDetailsFooter
          itinerary={itinerary}
          itineraryOfferRemoteData={data}
          selectedOutbound={outbound && { itinerary: wayOut, itineraryOfferRemoteData: outbound }}
          roundTripDirection={roundTripDirection}
        />
        <Text>{useAlertState().alertState?.message}</Text>
      </BookingContextProvider>
    </ItineraryOfferProvider>
  );
}
const Opened = () => null;
const screens = {
  Details,
  [MainAppRoute.BOOKING_STACK]: Opened,
  [MainAppRoute.MULTIMODAL_BOOKING_STACK]: Opened,
  [MainAppRoute.TRAVEL_PLANNER_STACK]: Opened,
};

async function show(data: ItineraryOfferRemoteData, more: Omit<Shown, 'data'> = {}, passengers?: Passenger[]) {
  const view = await renderInStack(screens, { data, ...more }, (store) => {
    if (passengers) store.set(passengersTravelPlannerAtom, { compositionId: 'others', passengers, addons: [] });
  });
  const goOn = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Fortsett' })));
  return { ...view, getParams: () => view.navigation.getCurrentRoute()?.params, goOn };
}

beforeEach(() => setUserProfileState({ userId: 1, email: 'kari@example.com' } as never));
afterEach(clearLoginState);

const externalLink = { description: 'Kjøp hos SJ', url: 'https://sj.example' };
test.each<[string, ItineraryOfferRemoteData, string, string]>([
  ['a price on its way', { type: 'loading' }, 'progressbar', 'Henter pris'],
  ['no price', { type: 'not-found' }, 'button', 'Kan ikke kjøpes her'],
  ['a journey without a price', { type: 'failure' }, 'button', 'Kan ikke kjøpes her'],
  ['a price that got lost', { type: 'failure', isUnanswered: true }, 'button', 'Hent prisen på nytt'],
  ['a journey for sale', success('NO_INITIAL_PRICE'), 'button', 'Fortsett'],
  ['a journey of the older kind', success('FULLY_BOOKABLE', { shouldShowNewDesign: false }), 'button', 'Fortsett'],
  [
    'another seller',
    success('BOOKABLE_ON_EXTERNAL_SITE', { bookability: { type: 'BOOKABLE_ON_EXTERNAL_SITE', externalLink } }),
    'link',
    'Kjøp hos SJ',
  ],
  ['another seller without an address', success('BOOKABLE_ON_EXTERNAL_SITE'), 'button', 'Kan ikke kjøpes her'],
])('shows the right button for %s', async (_name, data, role, name) => {
  await show(data);
  expect(screen.getByRole(role as 'button', { name })).toBeTruthy();
});

test('creates the order, then opens the first step of the purchase', async () => {
  const network = fakeNetwork(({ method }) => jsonResponse(method === 'POST' ? { id: 'N1' } : toOrderAnswer('N1')));
  const { goOn, getParams, getRouteName } = await show(success('FULLY_BOOKABLE'));
  await goOn();
  await act(async () => network.settle());
  expect(network.requests.map(({ method }) => method)).toEqual(['POST', 'GET']);
  expect(getRouteName()).toBe(MainAppRoute.BOOKING_STACK);
  expect(getParams()).toEqual({ screen: 'GroupSelectionScreen' });
});

const older = { shouldShowNewDesign: false };
const answerOrder = ({ method }: { method: string }) =>
  jsonResponse(method === 'POST' ? { id: 'O1' } : toOrderAnswer('O1', { legs: [{ id: 'A' }] }));

test('older purchase: opens the summary if there is nothing to choose', async () => {
  const network = fakeNetwork(answerOrder);
  const { goOn, getParams } = await show(success('FULLY_BOOKABLE', older));
  await goOn();
  await act(async () => network.settle());
  expect(getParams()).toMatchObject({ screen: 'MultiModalOrderSummaryScreen' });
});

test('older purchase: opens the choice of tickets if there are two', async () => {
  const network = fakeNetwork(answerOrder);
  const { priceConfigurations, ...others } = segment('A');
  const segmentOffers = [{ ...others, priceConfigurations: [...priceConfigurations, ...priceConfigurations] }];
  const { goOn, getParams } = await show(success('FULLY_BOOKABLE', { ...older, segmentOffers }));
  await goOn();
  await act(async () => network.settle());
  const params = { initialSegmentIndex: 0, journeyIndex: 0 };
  expect(getParams()).toMatchObject({ screen: 'PriceConfigurationScreen', params });
});

test('older purchase: cancels an order that can’t be used and shows an error', async () => {
  const network = fakeNetwork(({ method }) => jsonResponse(method === 'POST' ? { id: 'O2' } : toOrderAnswer('O2')));
  const { goOn, getRouteName } = await show(success('FULLY_BOOKABLE', older));
  await goOn();
  await act(async () => network.settle());
  expect(network.requests.map(({ method }) => method)).toEqual(['POST', 'GET', 'DELETE']);
  expect(screen.getByText('Vi fikk ikke laget bestillingen. Prøv igjen.')).toBeTruthy();
  expect(getRouteName()).toBe('Details');
});

test('shows the backend’s message and stays if the journey is sold out', async () => {
  const network = fakeNetwork(() => jsonResponse({ message: 'Avgangen er utsolgt' }, 409));
  const { goOn, getRouteName } = await show(success('FULLY_BOOKABLE'));
  await goOn();
  await act(async () => network.settle());
  expect(screen.getByText('Avgangen er utsolgt')).toBeTruthy();
  expect(getRouteName()).toBe('Details');
});

test('creates no order if the offer has nothing for sale', async () => {
  const network = fakeNetwork();
  const { goOn, getRouteName } = await show(success('FULLY_BOOKABLE', { segmentOffers: [] }));
  await goOn();
  expect(screen.getByText('Noe gikk galt da vi skulle lage din ordre. Vennligst prøv igjen.')).toBeTruthy();
  expect(network.requests).toEqual([]);
  expect(getRouteName()).toBe('Details');
});

test('choosing the outbound journey needs no sign-in and opens the search for the return', async () => {
  await clearLoginState();
  const network = fakeNetwork();
  const returnSearchTime = { type: 'departAfter', datetime: moment('2026-12-22T10:00') };
  const returnQuery = {
    journeyState: { type: 'RoundTrip', departureSearchTime: { type: 'departNow' }, returnSearchTime },
  };
  const roundTripDirection = { type: 'outward', returnQuery } as never;
  const { goOn, getParams } = await show(success('FULLY_BOOKABLE'), { roundTripDirection });
  await goOn();
  expect(getParams()).toMatchObject({ screen: 'TravelPlannerSearchScreen' });
  expect(getParams()).toMatchObject({ params: { predefinedSearchQuery: returnQuery } });
  expect(network.requests).toEqual([]);
});

const roundTripDirection = { type: 'return' } as const;

test.each<[string, ItineraryOfferRemoteData, string, string]>([
  ['not asked for yet', { type: 'not-found' }, 'progressbar', 'Henter pris'],
  ['on its way', { type: 'loading' }, 'progressbar', 'Henter pris'],
  ['lost', { type: 'failure', isUnanswered: true }, 'button', 'Hent prisen på nytt'],
  ['missing', { type: 'failure' }, 'button', 'Velg utreise'],
  ['that of a journey that isn’t sold', success('NOT_BOOKABLE'), 'button', 'Velg utreise'],
])('the return can’t be bought while the price of the outbound journey is %s', async (_name, outbound, role, name) => {
  await show(success('FULLY_BOOKABLE'), { roundTripDirection, outbound });
  expect(screen.getByRole(role as 'button', { name })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Fortsett' })).toBeNull();
});

const toContract = (uuid: string) => ({ uuid, name: uuid, description: uuid, type: uuid, typeShortName: uuid });
const anne: Passenger = {
  id: 'anne',
  categories: [
    {
      type: 'personnel_ticket',
      selectedContractUuid: 'work',
      contractsForUser: ['work', 'private'].map(toContract),
      typeOfContract: 'Ansatt',
    },
  ],
};

test('asks staff for their contract even if only the outbound journey is by train', async () => {
  const network = fakeNetwork();
  const { groups, priceConfigurations, ...bus } = segment('A');
  const discounted = priceConfigurations.map((one) => ({ ...one, discountInfos: [{}] }));
  const train = {
    ...bus,
    priceConfigurations: discounted,
    groups: [{ legsInGroup: [{ legMetadata: { mode: 'TRAIN' } }] }],
  };
  const outbound = success('FULLY_BOOKABLE', { segmentOffers: [train] });
  const { goOn, getParams } = await show(success('FULLY_BOOKABLE'), { roundTripDirection, outbound }, [anne]);
  await goOn();
  expect(getParams()).toMatchObject({
    screen: 'PersonnelTicketScreen',
    params: { itineraries: { outbound: { id: 'way out' }, return: { id: 'itinerary' } } },
  });
  // The app may ask the planner for the latest times, but doesn't order anything yet.
  expect(network.requests.filter(({ url }) => url.includes('/booking/'))).toEqual([]);
});

test('says first which parts of the journey are for sale if not all are', async () => {
  const segmentOffers = [segment('A'), segment('B', 'BUY_ON_BOARD'), segment('C')];
  const data = success('PARTIALLY_BOOKABLE', { segmentOffers });
  const { goOn, getRouteName } = await show(data);
  await goOn();
  expect(screen.getByText('Vi selger billett fra A1 til A2 og fra C1 til C2.')).toBeTruthy();
  expect(getRouteName()).toBe('Details');
  const inOrder = { segmentOffers: ['A', 'B', 'C'].map((id) => segment(id)) } as unknown as ItineraryOffer;
  expect(getBookableLegsText(itinerary, inOrder)).toBe('fra A1 til A2, fra B1 til B2 og fra C1 til C2');
});

test('a round trip costs the sum of both ways, or has no price if one is unknown', () => {
  const offer = toOffer('FULLY_BOOKABLE');
  const unknown = toOffer('FULLY_BOOKABLE', { minimumPrice: undefined });
  expect(getPriceFromSelectedOffers(offer, false, offer)).toBe('149\u00a0kr');
  expect(getPriceFromSelectedOffers(offer, true, offer)).toBe('298\u00a0kr');
  expect(getPriceFromSelectedOffers(offer, true, unknown)).toBeUndefined();
  expect(getPriceFromSelectedOffers(unknown, true, offer)).toBeUndefined();
});
