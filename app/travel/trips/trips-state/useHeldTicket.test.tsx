import { act, renderHook } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import type { Loadable } from '../../../core/state/useLoadable';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { exampleOlderTicket } from '../../../testing/exampleOlderTicket';
import type { IdTicketContract } from '../id-tickets/idTicketContract';
import { NO_TICKETS_AND_TRIPS, type TicketsAndTrips } from '../ticketListItem';
import type { Trip } from '../trip';
import { activeContracts } from './activeContracts';
import { activeTripsAtom } from './activeTrips';
import { useHeldTicket } from './useHeldTicket';

const inHours = (hours: number) => moment().add(hours, 'hours').format();

/** All tickets belong to the same order. */
function seasonTicket(ticketId: string, passengerDescription: string, more: object = {}): Trip {
  const [earliestValidFrom, latestValidTo] = [inHours(-1), inHours(700)];
  const seasonAndZoneTicketInformation = { type: 'SEASON_TICKET_STATION_BASED', passengerDescription };
  const validations = ticketId ? [validation({ ticketId, validTo: latestValidTo })] : [];
  const trip = boughtTrip({ earliestValidFrom, latestValidTo, validations, itinerary: undefined, ...more });
  return { ...trip, type: 'trip', seasonAndZoneTicketInformation } as unknown as Trip;
}

const adult = seasonTicket('1', 'Voksen');
const secondAdult = { ...adult, validations: [validation({ ticketId: '4' })] };
const child = seasonTicket('2', 'Barn');
const ended = seasonTicket('3', 'Voksen', { latestValidTo: inHours(-1) });
const [wayThere, wayBack] = ['there', 'back'].map((id) => {
  const trip = boughtTrip({ validations: [validation({ ticketId: id })] });
  return { ...trip, type: 'trip', itinerary: { ...trip.itinerary, id } } as unknown as Trip;
}) as [Trip, Trip];
const late = {
  ...boughtTrip({ validations: [], latestValidTo: inHours(-3) }),
  type: 'trip',
  itinerary: {
    ...wayThere.itinerary,
    arrivalTime: inHours(1),
    legs: [{ departureScheduled: inHours(-5), arrivalScheduled: inHours(-3), arrivalRealTime: inHours(1) }],
  },
} as unknown as Trip;
const older = exampleOlderTicket({ ticketId: '7', validTo: inHours(2) });
const contract = { id: '9', customerPurchasePackages: [], endDateTime: inHours(2) } as unknown as IdTicketContract;

const loaded = (contents: Partial<TicketsAndTrips>): Loadable<TicketsAndTrips> => ({
  state: 'hasValue',
  contents: { ...NO_TICKETS_AND_TRIPS, ...contents },
});
const all = loaded({ trips: [adult, secondAdult, child, ended, wayThere, wayBack], tickets: [older] });

/** Without a network both are unknown. */
function tell(trips: Loadable<TicketsAndTrips>, contracts: IdTicketContract[] = []): void {
  appStore.set(activeTripsAtom, trips);
  appStore.set(activeContracts.loadableAtom, trips.state === 'hasValue' ? { ...trips, contents: contracts } : trips);
}

beforeEach(() => appStore.set(userIdAtom, '42'));
afterEach(() => {
  appStore.set(userIdAtom, null);
  tell(loaded({}));
});

test.each([
  ['a trip', child, { isHeld: false, isGone: true }],
  ['the tickets of a trip', { validations: child.validations }, { isHeld: false, isGone: true }],
  ['an older ticket', older, { isHeld: false, isGone: true }],
  ['an ID ticket', contract, { isHeld: false, isGone: true }],
  ['a ticket whose time was over', ended, { isHeld: false, isGone: false }],
])('only a newer list, not a failed load, removes %s', async (_name, given, expected) => {
  tell(all, [contract]);
  const { result } = await renderHook(() => useHeldTicket(given));
  expect(result.current).toMatchObject({ isHeld: true, isGone: false });
  await act(async () => tell({ state: 'hasError', contents: undefined }));
  expect(result.current).toMatchObject({ isHeld: true, isGone: false });
  await act(async () => tell(loaded({ trips: [adult] })));
  expect(result.current).toMatchObject(expected);
});

test.each([
  ['by its number', child, child],
  ['by what it is for, when the number is new', { ...child, validations: [validation({ ticketId: 'new' })] }, child],
  ['by what it is for, when there is no number yet', { ...child, validations: [] }, child],
  ['as the first of two alike, when there is no number yet', { ...adult, validations: [] }, adult],
  ['by its journey', { ...wayBack, validations: [] }, wayBack],
])('finds the right one of several trips of an order %s', async (_name, given, expected) => {
  tell(all);
  const { result } = await renderHook(() => useHeldTicket(given as Trip));
  expect(result.current.ticket).toBe(expected);
});

test('tells outbound and return journey apart if both have the same number', async () => {
  const both = [wayThere, wayBack].map((trip) => ({ ...trip, validations: [validation({ ticketId: 'both' })] }));
  tell(loaded({ trips: both as Trip[] }));
  const { result } = await renderHook(() => useHeldTicket(both[1] as Trip));
  expect(result.current.ticket).toBe(both[1]);
});

test('the return journey doesn’t replace a past outbound one with the same number', async () => {
  const validations = [validation({ ticketId: 'both' })];
  const past = { ...wayThere, validations, latestValidTo: inHours(-1) } as Trip;
  tell(loaded({ trips: [{ ...wayBack, validations, latestValidTo: inHours(48) } as Trip] }));
  const { result } = await renderHook(() => useHeldTicket(past));
  expect(result.current).toEqual({ ticket: past, isHeld: false, isGone: false });
});

test('a changed journey replaces a cancelled one with the same number, the return doesn’t', async () => {
  const validations = [validation({ ticketId: 'both' })];
  const toCome = { validations, latestValidTo: inHours(48) };
  const { from, to } = wayBack.itinerary as NonNullable<Trip['itinerary']>;
  const there = { ...wayThere, ...toCome } as Trip;
  const back = { ...wayBack, ...toCome, itinerary: { ...wayBack.itinerary, from: to, to: from } } as Trip;
  const changed = { ...there, itinerary: { ...there.itinerary, id: 'later train' } } as Trip;
  tell(loaded({ trips: [back, there] }));
  const { result } = await renderHook(() => useHeldTicket(there));
  await act(async () => tell(loaded({ trips: [back, changed] })));
  expect(result.current).toEqual({ ticket: changed, isHeld: true, isGone: false });
  await act(async () => tell(loaded({ trips: [back] })));
  expect(result.current).toEqual({ ticket: changed, isHeld: false, isGone: true });
});

test('doesn’t replace the ticket shown if two similar ones have new numbers', async () => {
  tell(loaded({ trips: [adult, seasonTicket('2', 'Voksen')] }));
  const { result } = await renderHook(() => useHeldTicket(adult));
  await act(async () => tell(loaded({ trips: ['3', '4'].map((id) => seasonTicket(id, 'Voksen')) })));
  expect(result.current).toEqual({ ticket: adult, isHeld: false, isGone: true });
});

test('shows the newest version of a ticket and keeps it while the list can’t be loaded', async () => {
  tell(all);
  const { result } = await renderHook(() => useHeldTicket(adult));
  const moved = seasonTicket('1', 'Voksen', { hideValidationButtonUntil: inHours(1) });
  await act(async () => tell(loaded({ trips: [moved] })));
  expect(result.current.ticket).toBe(moved);
  await act(async () => tell({ state: 'loading' }));
  expect(result.current).toEqual({ ticket: moved, isHeld: true, isGone: false });
});

test.each([
  ['a list that has missed its end', child, true],
  ['a list of past tickets', ended, false],
  ['a train so late that the list has left it out', late, false],
])('a ticket opened from %s isn’t held if the newest list lacks it', async (_name, given, isGone) => {
  tell(loaded({ trips: [adult] }));
  const { result } = await renderHook(() => useHeldTicket(given));
  expect(result.current).toEqual({ ticket: given, isHeld: false, isGone });
});
