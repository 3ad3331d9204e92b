/*
 * Runs the contract step on a fake network, from choosing contracts to the created order. The fake
 * offers carry the itinerary and the contract ids in their own ids, so the offerIds of the order
 * show which choices were priced. The openStep function separates the network from the rendering,
 * which lets a test make a price fail before the screen asks for it. The order request can also be
 * held open.
 */
import { fireEvent, waitFor } from '@testing-library/react-native';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../../testing/fakeNetwork';
import { renderInStack } from '../../../../testing/renderInStack';
import { ItineraryOfferProvider } from '../../../../travel/offers/ItineraryOfferProvider';
import type { Passenger } from '../../../../travel/passengers/Passenger';
import { passengersTravelPlannerAtom } from '../../../../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
import { ItineraryProvider } from '../../../../travel/search/itinerary-context/ItineraryProvider';
import { PersonnelTicketScreen } from './PersonnelTicketScreen';

const contract = (uuid: string, typeShortName: string, type: string) => ({
  ...{ uuid, typeShortName, type },
  name: typeShortName,
  description: `Om ${typeShortName}`,
});
const contractsForUser = [contract('private', 'Privat', 'OTHER'), contract('work', 'Tjeneste', 'BRONZE_CORPORATE')];
/**
 * The private contract is selected from the start, yet it must not count as a choice until the
 * person has pressed one.
 */
const toHolder = (id: string, contracts = contractsForUser): Passenger => ({
  id,
  displayName: `Navn ${id}`,
  categories: [
    {
      type: 'personnel_ticket',
      selectedContractUuid: 'private',
      contractsForUser: contracts,
      typeOfContract: `Ansatt ${id}`,
    },
  ],
});

interface OfferBody {
  itineraryIds: string[];
  passengers: { categories: { contractId: string }[] }[];
}

/** What a journey costs on the contracts: its tickets are named after them. */
function toOffer(itineraryId: string, { passengers }: OfferBody) {
  // Two passengers on private and work give 'out private+work' for the itinerary out, in the order
  // of the request.
  const id = `${itineraryId} ${passengers.map(({ categories }) => categories[0]?.contractId).join('+')}`;
  const group = { type: 'NON_FLEX', name: 'Lavpris', saleSource: 'ENTUR_OFFER', soldOut: false, legsInGroup: [] };
  const lists = { accommodationSellingPoints: [], sellingPoint: [], priceConfigurationIds: [id] };
  const price = { value: 5000, currency: 'NOK' };
  const segment = {
    ...{ id: `segment ${itineraryId}`, type: 'LEG', legIds: ['leg'], shouldShowNewDesign: true },
    bookability: { type: 'BOOKABLE', messageType: 'INFO' },
    priceConfigurations: [{ id, name: 'Lavpris', type: 'A', totalPrice: price, discountInfos: [], soldOut: false }],
    groups: [{ ...group, ...lists, fromPrice: { ...price, amountInMonetaryUnit: '50' } }],
  };
  const bookability = { type: 'FULLY_BOOKABLE' };
  const base = { itineraryId, bookability, minimumPrice: price, connectedSegmentOffers: [], shouldShowNewDesign: true };
  return { ...base, segmentOffers: [segment] };
}

const place = { displayName: 'Oslo S' };
const toItinerary = (id: string) => ({
  ...{ id, from: place, to: place, legs: [], totalDuration: { days: 0, hours: 1, minutes: 0 } },
  ...{ departure: '2026-12-22T11:00:00', arrival: '2026-12-22T12:00:00' },
});

const Contracts = () => (
  <ItineraryProvider>
    <ItineraryOfferProvider>
      <PersonnelTicketScreen />
    </ItineraryOfferProvider>
  </ItineraryProvider>
);

async function openStep(passengers: Passenger[], orderMade?: Promise<void>) {
  // Read at each offer request, so a test can add an itinerary before opening and clear the set
  // before a retry.
  const failing = new Set<string>();
  const network = fakeNetwork(async ({ url, body }: SentRequest) => {
    // Offers are answered without waiting, while the order waits for orderMade if a test passes
    // it.
    if (!url.endsWith('/offer')) await orderMade;
    if (!url.endsWith('/offer')) return jsonResponse(toOrderAnswer('N1', { legs: [{ id: 'leg' }] }));
    // A failing itinerary is left out of a successful answer, so the other direction still gets
    // its price.
    const asked = (body as OfferBody).itineraryIds.filter((id) => !failing.has(id));
    return jsonResponse({ itineraryOffers: asked.map((id) => toOffer(id, body as OfferBody)) });
  });
  const itineraries = { outbound: toItinerary('out'), return: toItinerary('back') };
  // GroupSelectionScreen renders nothing; it is there so that the navigation after the order has
  // somewhere to land.
  const open = () =>
    renderInStack(
      { PersonnelTicketScreen: Contracts, GroupSelectionScreen: () => null },
      { itineraries, hasOnlyOneChoiceForAllLegs: false },
      (store) => store.set(passengersTravelPlannerAtom, { compositionId: 'first', passengers, addons: [] }),
    );
  return { network, failing, open };
}

test('each person with several contracts must choose one, which applies to both directions', async () => {
  const { network, open } = await openStep([toHolder('b'), toHolder('a'), toHolder('c', contractsForUser.slice(0, 1))]);
  const { getByRole, getAllByRole, getAllByText, getRouteName } = await open();
  const getNames = () => getAllByText(/^Navn/).map(({ props }) => props.children);
  const goOn = () => getByRole('button', { name: 'Fortsett' });
  // Passenger c has one contract and isn't listed, and a comes before b although b was passed
  // first.
  expect(getNames()).toEqual(['Navn a, ', 'Navn b, ']);
  await waitFor(() => expect(getByRole('button', { name: /^Fortsett/ })).toBeDisabled());
  await fireEvent.press(getAllByRole('radio', { name: 'Tjeneste. Om Tjeneste' })[1] as never);
  // The names must stay in place after a choice, even though the passengers change order
  // underneath.
  expect(getNames()).toEqual(['Navn a, ', 'Navn b, ']);
  await waitFor(() => expect(goOn()).toBeDisabled());
  await fireEvent.press(getAllByRole('radio', { name: 'Privat. Om Privat' })[0] as never);
  await waitFor(() => expect(goOn()).toBeEnabled());
  await fireEvent.press(goOn());
  await waitFor(() => expect(getRouteName()).toBe('GroupSelectionScreen'));
  // The passengers start as b, a, c. Choosing for b gives a, c, b, and then choosing for a gives
  // c, b, a, so the contracts read private, work, private.
  const created = network.requests.find(({ url, method }) => method === 'POST' && url.endsWith('/orders'));
  // Each choice moves its passenger to the end of the list.
  expect(created?.body).toEqual({ offerIds: ['out private+work+private', 'back private+work+private'] });
});

test('the return can’t be bought alone if the outbound journey has no price', async () => {
  const { network, failing, open } = await openStep([toHolder('a')]);
  // Only the way back gets a price now, which must not be enough to go on.
  failing.add('out');
  const { getByRole, findByText, queryByText } = await open();
  await fireEvent.press(getByRole('radio', { name: /^Privat/ }));
  await findByText('Vi fikk ikke hentet prisen.');
  expect(getByRole('button', { name: 'Fortsett' })).toBeDisabled();
  failing.clear();
  await fireEvent.press(getByRole('button', { name: 'Prøv igjen' }));
  await waitFor(() => expect(getByRole('button', { name: 'Fortsett' })).toBeEnabled());
  expect(queryByText('Vi fikk ikke hentet prisen.')).toBeNull();
  // Neither the missing price nor the retry may create an order; that takes a press on Fortsett.
  expect(network.requests.some(({ url }) => url.endsWith('/orders'))).toBe(false);
});

test('the contract can’t be changed while the order is being created', async () => {
  // This promise never settles, so the order is still being created for the rest of the test.
  const { open } = await openStep([toHolder('a')], new Promise(() => {}));
  const { getByRole } = await open();
  await fireEvent.press(getByRole('radio', { name: /^Tjeneste/ }));
  await waitFor(() => expect(getByRole('button', { name: 'Fortsett' })).toBeEnabled());
  await fireEvent.press(getByRole('button', { name: 'Fortsett' }));
  // This press must have no effect, because the order was asked for on Tjeneste.
  await fireEvent.press(getByRole('radio', { name: /^Privat/ }));
  expect(getByRole('radio', { name: /^Tjeneste/ })).toBeSelected();
});
