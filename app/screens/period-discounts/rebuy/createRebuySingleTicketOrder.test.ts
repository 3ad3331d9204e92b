import type { UserProfile } from '../../../core/session/UserProfile';
import { AppRegion } from '../../../core/texts/AppRegion';
import { toOrderAnswer } from '../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../testing/fakeNetwork';
import { answerPlanner } from '../../../testing/plannerService';
import { rebuySingleTicket } from '../../../testing/rebuySingleTicket';
import { createRebuySingleTicketOrder } from './createRebuySingleTicketOrder';

const ticket = { ...rebuySingleTicket, wasLadderfarePurchase: true };
const profile = { firstName: 'Kari', lastName: 'Nordmann', email: 'kari@example.com' } as UserProfile;
const order = { ...toOrderAnswer('N1', { legs: [{ id: 'leg' }] }), travellers: [{ id: 't1' }, { id: 't2' }] };

interface Leg {
  mode: string;
  operator: { name: string };
}
interface Changes {
  changeSuggestions?: (suggestions: { id: string; legs: Leg[] }[]) => object[];
  bookability?: string[];
  answerOrder?: (url: string) => Response | undefined;
}

/** The local planner answers searches and price requests. Requests for orders are answered here. */
function fakeSales({ changeSuggestions = (all) => all, bookability = ['BOOKABLE'], answerOrder }: Changes = {}) {
  const network = fakeNetwork(async (request: SentRequest) => {
    if (request.url.includes('/orders')) return answerOrder?.(request.url) ?? jsonResponse(order);
    const json = await (await answerPlanner(request)).json();
    if (json.suggestions) return jsonResponse({ ...json, suggestions: changeSuggestions(json.suggestions) });
    const [offer] = json.itineraryOffers;
    const segmentOffers = bookability.map((type) => ({
      ...offer.segmentOffers[0],
      bookability: { type, messageType: 'INFO' },
    }));
    return jsonResponse({ itineraryOffers: [{ ...offer, segmentOffers }] });
  });
  const find = (end: string) => network.requests.filter(({ url }) => url.endsWith(end));
  return { network, find };
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-22T09:00:00Z'), advanceTimers: true });
});
afterEach(() => jest.useRealTimers());

test('books the next departure at its lowest price for the signed-in traveller', async () => {
  const { network, find } = fakeSales();
  const created = await createRebuySingleTicketOrder(ticket, AppRegion.Norway, profile);
  expect(created?.bookingDetails.id).toBe('N1');
  expect(find('/offer')[0]).toMatchObject({
    body: { itineraryIds: [created?.itinerary.id], singleTicketOnly: true, numberOfRetries: 0 },
    headers: { 'X-currency': 'nok' },
  });
  expect(network.requests.slice(2).map(({ method, url }) => `${method} ${url.split('/orders')[1]}`)).toEqual([
    'POST ',
    'POST /N1/book-itinerary',
    'POST /N1/traveller-information',
  ]);
  expect(network.requests.at(-1)?.body).toEqual({
    travellers: [
      { id: 't1', mainTraveller: true, fullName: 'Kari Nordmann', email: 'kari@example.com', phoneNumber: {} },
    ],
  });
  await createRebuySingleTicketOrder(ticket, AppRegion.Norway, { ...profile, firstName: '', lastName: '' });
  expect(network.requests.at(-1)?.body).toEqual({
    travellers: [{ id: 't1', mainTraveller: true, email: 'kari@example.com', phoneNumber: {} }],
  });
});

test('skips a cancelled departure', async () => {
  const cancel = (leg: Leg) => ({ ...leg, cancellationStatus: 'FULLY_CANCELLED' });
  let following = '';
  fakeSales({
    changeSuggestions: ([first, second, ...others]) => {
      following = second?.id ?? '';
      return [{ ...first, legs: first?.legs.map(cancel) }, { ...second }, ...others];
    },
  });
  const created = await createRebuySingleTicketOrder(ticket, AppRegion.Norway, profile);
  expect(created?.itinerary.id).toBe(following);
});

test('in Sweden, picks the first journey whose trains all have the discount', async () => {
  const run = (leg: Leg | undefined, operator: string, mode = 'TRAIN') => ({
    ...leg,
    mode,
    operator: { ...leg?.operator, name: operator },
  });
  const { find } = fakeSales({
    changeSuggestions: ([first, second, third]) => [
      {
        ...first,
        legs: [{ ...first?.legs[0], mode: 'WALK', distanceInMetres: 9 }, run(first?.legs[0], 'Tavo Norrtåg')],
      },
      { ...second, legs: [run(second?.legs[0], 'Tavo')] },
      { ...third, legs: [run(third?.legs[0], 'Tavo Norrtåg', 'BUS'), run(third?.legs[0], 'Tavo Norrtåg')] },
    ],
  });
  const created = await createRebuySingleTicketOrder(ticket, AppRegion.Sweden, profile);
  expect(created?.itinerary.legs).toHaveLength(2);
  expect(created?.itinerary.legs[0]?.mode).toBe('BUS');
  for (const request of [...find('/offer'), ...find('/orders')]) expect(request.headers['X-currency']).toBe('sek');
});

test.each([
  ['no journey', { changeSuggestions: () => [] }, profile, 'Failed to fetch travel suggestions', 0],
  ['nothing for sale', { bookability: ['NOT_BOOKABLE'] }, profile, 'Failed to fetch offers', 0],
  ['nobody to reach', {}, undefined, 'Failed to create booking', 1],
  [
    'the last seat gone',
    { answerOrder: (url: string) => (url.endsWith('/book-itinerary') ? jsonResponse({}, 409) : undefined) },
    profile,
    undefined,
    1,
  ],
])('with %s, fails and leaves no order behind', async (_name, changes: Changes, buyer, message, deletions) => {
  const { network } = fakeSales(changes);
  const failure = await createRebuySingleTicketOrder(ticket, AppRegion.Norway, buyer).catch((error) => error);
  if (message) expect(failure.message).toBe(`Rebuy single ticket: ${message}`);
  else expect(failure).toHaveProperty('response');
  await network.settle();
  expect(network.requests.filter(({ method }) => method === 'DELETE')).toHaveLength(deletions);
});

test.each([true, false])(
  'orders the part of a journey that is for sale only if the traveller agrees: %s',
  async (isWanted) => {
    const { find } = fakeSales({ bookability: ['NOT_BOOKABLE', 'BOOKABLE'] });
    const mayOrder = jest.fn(async () => isWanted);
    const created = await createRebuySingleTicketOrder(ticket, AppRegion.Norway, profile, mayOrder);
    expect(created === null).toBe(!isWanted);
    expect(find('/orders').map(({ body }) => (body as { offerIds: string[] }).offerIds.length)).toEqual(
      isWanted ? [1] : [],
    );
  },
);
