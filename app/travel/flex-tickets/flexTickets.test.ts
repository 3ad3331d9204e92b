import { waitFor } from '@testing-library/react-native';
import { createStore } from 'jotai';
import moment from 'moment-timezone';
import { retryCountAtom } from '../../core/remoteData/failedReads';
import { userIdAtom } from '../../core/session/userIdAtom';
import { AppRegion } from '../../core/texts/AppRegion';
import { appRegionAtom } from '../../core/texts/appRegionState';
import { DEFAULT_TOGGLES, featureFlags } from '../../core/toggles/featureToggles';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { toFlexTicket, toSwedishStop } from '../../testing/flexTickets';
import { settle } from '../../testing/settle';
import { fromAtom, journeyStateAtom, toAtom } from '../search-fields/searchFields';
import { activeFlexTicketsSelector, flexTicketsLastFetchedAtom } from './activeFlexTickets';
import { currentFlexTicketSelector, isFirstFlexTicketAwaitedAtom } from './currentFlexTicket';
import { FlexTicketDecoder, flexTicketIsNotActive } from './FlexTicket';
import { comingFlexTicketPaidAtAtom, shouldRemovePlaceholder } from './flexTicketPlaceholder';
import { isValidFromAfterFirstTravelDateInSweden } from './isValidFromAfterFirstTravelDateInSweden';

const BETWEEN = /\/flex-ticket-orders\/between-stops$/;

function enterStops(store: ReturnType<typeof createStore>): void {
  store.set(fromAtom, toSwedishStop('Stockholm C', '74STH'));
  store.set(toAtom, toSwedishStop('Uppsala C', '74UPP'));
}

/** The planner of a traveller who searches for a journey from Stockholm to Uppsala. */
async function search(prepare: (store: ReturnType<typeof createStore>) => void = () => {}) {
  const tickets = { active: [toFlexTicket()], between: [toFlexTicket({ id: 'best' }), toFlexTicket()] };
  const network = fakeNetwork(({ url }) => jsonResponse(BETWEEN.test(url) ? tickets.between : tickets.active));
  const store = createStore();
  store.set(userIdAtom, '7');
  store.set(appRegionAtom, AppRegion.Sweden);
  enterStops(store);
  prepare(store);
  const look = () => store.sub(currentFlexTicketSelector, () => {});
  const leave = look();
  store.sub(activeFlexTicketsSelector, () => {});
  await settle();
  const sent = (path: RegExp) => network.requests.filter(({ url }) => path.test(url));
  const tryAgain = () => store.set(retryCountAtom, (count) => count + 1);
  return {
    store,
    network,
    tickets,
    sent,
    look,
    leave,
    tryAgain,
    getCurrent: () => store.get(currentFlexTicketSelector)?.id,
  };
}

test('uses the first flex ticket that is valid between the searched stops', async () => {
  const { sent, getCurrent } = await search();
  expect(getCurrent()).toBe('best');
  expect(sent(BETWEEN)).toMatchObject([
    {
      method: 'POST',
      headers: { Accept: 'application/json' },
      body: { departureDestinationId: 'SILVER_RAIL:74STH', arrivalDestinationId: 'SILVER_RAIL:74UPP' },
    },
  ]);
});

test.each<[string, Parameters<typeof search>[0]]>([
  ['in Norway', (store) => store.set(appRegionAtom, AppRegion.Norway)],
  ['without a traveller', (store) => store.set(userIdAtom, null)],
  ['while a place is being typed', (store) => store.set(toAtom, { type: 'not-selected-place', value: 'Upps' })],
  [
    'from the own position',
    (store) => store.set(fromAtom, { type: 'selected-place', value: { type: 'current-position' } as never }),
  ],
])('doesn’t look for a flex ticket %s', async (_name, prepare) => {
  const { sent, getCurrent } = await search(prepare);
  expect(getCurrent()).toBeUndefined();
  expect(sent(BETWEEN)).toEqual([]);
});

test('uses the new sales system’s stop IDs from the first travel date on', async () => {
  const flags = {
    ...DEFAULT_TOGGLES,
    'use-resrobot-ims-and-nds-for-sales-in-sweden': true,
    'first-travel-date-for-resrobot-ims-and-nds-in-sweden': '2026-05-01',
  };
  const { store, sent } = await search((store) => store.set(featureFlags, flags));
  const departAt = async (time: string) => {
    const departureSearchTime = { type: 'arriveBefore', datetime: moment.tz(time, 'Europe/Oslo') } as const;
    store.set(journeyStateAtom, { type: 'SingleTrip', departureSearchTime });
    await settle();
    return sent(BETWEEN).at(-1)?.body;
  };
  expect(await departAt('2026-04-30T23:59')).toMatchObject({ departureDestinationId: 'SILVER_RAIL:74STH' });
  expect(await departAt('2026-05-01T00:00')).toMatchObject({
    departureDestinationId: expect.stringMatching(/^RESROBOT:/),
  });
});

test.each(['off', '', '1.5.2020', '2020-13-01'])('ignores the unusable first travel date "%s"', (date) =>
  expect(isValidFromAfterFirstTravelDateInSweden(moment(), date)).toBe(false),
);

test('keeps the tickets after an unreadable answer, but not for the next traveller', async () => {
  const { store, network, tickets, tryAgain } = await search();
  const getShown = () => store.get(activeFlexTicketsSelector).map(({ id }) => id);
  network.answer = () => new Response('<html>', { headers: { 'content-type': 'text/html' } });
  store.set(flexTicketsLastFetchedAtom, 'now');
  await settle();
  expect(getShown()).toEqual(['flex-1']);
  store.set(userIdAtom, '8');
  await settle();
  expect(getShown()).toEqual([]);
  // The network returns, or the traveller unlocks the phone, and the tickets can be loaded again.
  tickets.active = [toFlexTicket({ id: 'flex-8' })];
  network.answer = () => jsonResponse(tickets.active);
  tryAgain();
  await settle();
  expect(getShown()).toEqual(['flex-8']);
});

test.each([
  ['still', false],
  ['again', true],
])('once the network returns, loads the ticket for a search that is %s shown', async (_when, hasLeft) => {
  const { store, network, look, leave, tryAgain, getCurrent } = await search();
  const { answer } = network;
  network.answer = (request) => (BETWEEN.test(request.url) ? networkFailure() : answer(request));
  store.set(fromAtom, toSwedishStop('Knivsta', '74KNI'));
  await settle();
  expect(getCurrent()).toBeUndefined();
  network.answer = answer;
  if (hasLeft) leave();
  tryAgain();
  if (hasLeft) look();
  await settle();
  expect(getCurrent()).toBe('best');
});

test('keeps prices waiting and asks again after a single backend error', async () => {
  const { store, network, getCurrent } = await search();
  const { answer } = network;
  network.answer = () => {
    network.answer = answer;
    return jsonResponse({}, 500);
  };
  store.set(fromAtom, toSwedishStop('Knivsta', '74KNI'));
  await settle();
  expect(store.get(isFirstFlexTicketAwaitedAtom)).toBe(true);
  await waitFor(() => expect(getCurrent()).toBe('best'));
});

test('prices wait to know whether a ticket that has just come covers the journey', async () => {
  const { store, network, tickets } = await search();
  const load = async (active: typeof tickets.active) => {
    tickets.active = active;
    store.set(flexTicketsLastFetchedAtom, String(active.length));
    await settle();
    return store.get(isFirstFlexTicketAwaitedAtom);
  };
  expect(await load([])).toBe(false);
  const { answer } = network;
  network.answer = (request) => (BETWEEN.test(request.url) ? new Promise(() => {}) : answer(request));
  expect(await load([toFlexTicket()])).toBe(true);
});

test.each([
  ['whether there is a ticket at all', /./],
  ['which one holds between two places', BETWEEN],
])('prices wait only for a limited time to know %s', async (_what, silent) => {
  const { store, network } = await search();
  jest.useFakeTimers();
  const { answer } = network;
  network.answer = (request) => (silent.test(request.url) ? new Promise(() => {}) : answer(request));
  store.sub(isFirstFlexTicketAwaitedAtom, () => {});
  const seen = [store.get(isFirstFlexTicketAwaitedAtom)];
  store.set(userIdAtom, '8');
  enterStops(store);
  for (const time of [9000, 2000]) {
    await jest.advanceTimersByTimeAsync(time);
    seen.push(store.get(isFirstFlexTicketAwaitedAtom));
  }
  jest.useRealTimers();
  expect(seen).toEqual([false, true, false]);
});

test.each([
  ['just', 0, [true, false]],
  ['a minute ago', 61, [false, false]],
])('prices wait for a paid flex ticket only if it was bought recently: %s', async (_when, seconds, expected) => {
  const { store, tickets } = await search((one) => one.set(userIdAtom, null));
  jest.useFakeTimers();
  tickets.active = [];
  store.set(userIdAtom, '8');
  store.set(comingFlexTicketPaidAtAtom, moment().subtract(seconds, 'seconds').toISOString());
  enterStops(store);
  store.sub(isFirstFlexTicketAwaitedAtom, () => {});
  const seen: boolean[] = [];
  for (const time of [9000, 2000]) {
    await jest.advanceTimersByTimeAsync(time);
    seen.push(store.get(isFirstFlexTicketAwaitedAtom));
  }
  jest.useRealTimers();
  expect(seen).toEqual(expected);
});

test.each([
  [{ numberOfRidesUsed: 9 }, false],
  [{ numberOfRidesUsed: 10 }, true],
  [{ validTo: '2020-01-01T12:00:00Z' }, true],
])('a ticket with %j is used up: %s', (change, isUsedUp) =>
  expect(flexTicketIsNotActive(toFlexTicket(change))).toBe(isUsedUp),
);

test('accepts a ticket with an unknown passenger type', () =>
  expect(FlexTicketDecoder.decode({ ...toFlexTicket(), passengerType: 'DOG' })).toMatchObject({
    isOk: true,
    value: { passengerType: 'UNKNOWN' },
  }));

test.each([
  ['its ticket is there', 0, 'sr-1', true],
  ['another ticket is there', 29, 'sr-2', false],
  ['none has come for half an hour', 31, 'sr-2', true],
])(
  'removes a placeholder once its ticket is there or after half an hour: %s',
  (_name, minutes, silverRailId, isGone) => {
    const timestamp = moment().subtract(minutes, 'minutes').toISOString();
    const placeholder = { type: 'placeholder', timestamp, silverRailId } as const;
    expect(shouldRemovePlaceholder(placeholder, [toFlexTicket()])).toBe(isGone);
  },
);
