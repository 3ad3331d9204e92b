import { act, renderHook, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { keyValueStore } from '../platform/keyValueStore';
import { fakeNetwork } from '../testing/fakeNetwork';
import { getTicketsAndTripsFromLocalStorage } from '../travel/trips/on-this-phone/localTicketsAndTrips';
import type { TicketsAndTrips } from '../travel/trips/ticketListItem';
import { hasTripStartingTodayOrSeasonTicket, useAppInitialNavigationState } from './firstTab';

jest.mock('../travel/trips/on-this-phone/localTicketsAndTrips');

const inDays = (days: number) => moment().add(days, 'days').format();
const trip = (days: number, type?: string) => ({
  earliestValidFrom: inDays(days),
  latestValidTo: inDays(days + 1),
  ...(type && { seasonAndZoneTicketInformation: { type } }),
});
const ticket = (days: number, ticketType = 'ENKELTBILLETT') => ({
  ticketType,
  validFrom: inDays(days),
  validTo: inDays(days + 1),
});
const tabOf = (tab: string) => ({
  state: 'hasValue',
  content: { routes: [{ name: 'BottomTabNavigator', state: { routes: [{ name: tab }] } }] },
});

test.each([
  ['nothing', [], [], false],
  ['a trip today', [trip(0)], [], true],
  ['a trip tomorrow', [trip(1)], [], false],
  ['a trip since yesterday', [{ ...trip(0), earliestValidFrom: inDays(-1) }], [], true],
  ['a season ticket from next month', [trip(30, 'SEASON_TICKET_ZONE_BASED')], [], true],
  ['a single zone ticket tomorrow', [trip(1, 'SINGLE_TICKET_ZONE_BASED')], [], false],
  ['an older period ticket from next month', [], [ticket(30, 'PERIODEBILLETT')], true],
  ['an older ticket tomorrow', [], [ticket(1)], false],
  ['an older ticket since yesterday', [], [{ ...ticket(0), validFrom: inDays(-1) }], true],
])('tells whether there is a trip today or a season ticket: %s (%#)', (_name, trips, cached, expected) => {
  const stored = { trips, tickets: cached } as unknown as TicketsAndTrips;
  expect(hasTripStartingTodayOrSeasonTicket(stored)).toBe(expected);
});

test('opens on search and buy and logs an error if the stored tickets can’t be read', async () => {
  const network = fakeNetwork();
  jest.mocked(getTicketsAndTripsFromLocalStorage).mockRejectedValue(new Error('disk'));
  const { result } = await renderHook(() => useAppInitialNavigationState());
  await waitFor(() => expect(result.current).toEqual(tabOf('SearchAndBuyStack')));
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', source: 'App oppstart' }]);
});

test('opens on the home screen if a traveller whose login ended has a ticket for today', async () => {
  await keyValueStore.setItem('ended-login', '"42"');
  jest
    .mocked(getTicketsAndTripsFromLocalStorage)
    .mockImplementation(async (userId) => ({ trips: userId === '42' ? [trip(0)] : [], tickets: [] }) as never);
  const { result } = await renderHook(() => useAppInitialNavigationState());
  await waitFor(() => expect(result.current).toEqual(tabOf('HomeScreenStack')));
  await keyValueStore.removeItem('ended-login');
});

test('opens on the home screen when the phone doesn’t answer', async () => {
  jest.useFakeTimers();
  jest.mocked(getTicketsAndTripsFromLocalStorage).mockReturnValue(new Promise(() => {}));
  const { result } = await renderHook(() => useAppInitialNavigationState());
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(result.current).toEqual(tabOf('HomeScreenStack'));
  jest.useRealTimers();
});

test('leaves the first screen to a launch link without reading tickets', async () => {
  const read = jest.mocked(getTicketsAndTripsFromLocalStorage).mockClear();
  const { result } = await renderHook(() => useAppInitialNavigationState('com.tavo://taxi'));
  expect(result.current).toEqual({ state: 'hasValue', content: undefined });
  expect(read).not.toHaveBeenCalled();
});
