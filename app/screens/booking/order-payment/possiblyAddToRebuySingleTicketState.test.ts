/*
 * Checks which paid journeys are remembered for another purchase, and with which places. The
 * helpers build just the fields that the function reads, cast to the real types. `buy` makes a
 * booking of the given legs, runs the function with the mock `add` and returns how often that was
 * called.
 */
import { settle } from '../../../testing/settle';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import type { Passenger } from '../../../travel/passengers/Passenger';
import type { ItineraryState } from '../../../travel/search/itinerary-context/itineraryReducer';
import { possiblyAddToRebuySingleTicketState } from './possiblyAddToRebuySingleTicketState';

const toPlace = (name: string) => ({
  type: 'AutosuggestPlace',
  name,
  position: { latitude: 60, longitude: 10 },
  externalReferences: [{ origin: 'NSR', id: name }],
});
/**
 * With the default `found` the booking's itinerary is among the results; another id makes it a
 * journey that wasn't searched.
 */
const searched = (from: object = toPlace('Oslo'), found = 'booked') =>
  ({
    type: 'has-itineraries',
    itineraries: [{ id: 'other' }, { id: found }],
    currentQueryParams: { searchQuery: { from, to: toPlace('Hamar sentrum') } },
  }) as unknown as ItineraryState;
/**
 * Latitude 59 here and 60 in toPlace show which of the two supplied the position.
 */
const stop = (displayName: string, code?: string) => ({
  displayName,
  externalReferences: code ? [{ origin: 'NSR', code }] : [],
  location: { latitude: 59, longitude: 11 },
});
const toLeg = (serviceLineId: string, authority = 'QRG:Authority:QRT') => ({
  originalLeg: {
    ...{ mode: 'TRAIN', authority: { id: authority }, line: { serviceLineId } },
    ...{ from: stop('Oslo S', '1'), to: stop('Hamar') },
  },
});
const local = toLeg('QRG:Line:10');
const toBergen = toLeg('QRG:Line:41');
const kari = { id: 'kari', categories: [] } as unknown as Passenger;

const add = jest.fn();
const buy = async (legs: object[], passengers = [kari], wasStepfare = false, state = searched()) => {
  add.mockClear();
  const booking = {
    journeys: [{ originalItinerary: { id: 'booked' }, segments: [{ legs }] }],
  } as unknown as BookingDetails;
  // The promise isn't awaited, so settle has to let its work finish before the calls are counted.
  void possiblyAddToRebuySingleTicketState(state, booking, passengers, add, 'norway', wasStepfare);
  await settle();
  return add.mock.calls.length;
};

// The stop Hamar has no code: its empty list of references is kept and not replaced by that of the
// searched place.
test('keeps a bought journey with its stops’ names and the searched position', async () => {
  expect(await buy([local])).toBe(1);
  expect(add.mock.calls[0]?.[0]).toMatchObject({
    from: { latitude: 60, userQuery: { searchTerm: 'Oslo S' }, externalReferences: [{ origin: 'NSR', id: '1' }] },
    to: { userQuery: { searchTerm: 'Hamar' }, externalReferences: [] },
    ...{ passengers: [kari], region: 'norway', wasLadderfarePurchase: false, mode: 'TRAIN' },
    timeOfPurchase: expect.stringMatching(/\d\dT[\d:]{8}[+-]\d\d:\d\d$/),
  });
});

test('takes nothing from the last search for a journey opened on the home screen', async () => {
  expect(await buy([local], [kari], false, searched(toPlace('Bodø'), 'another'))).toBe(1);
  expect(add.mock.calls[0]?.[0]).toMatchObject({
    from: { latitude: 59, userQuery: { searchTerm: 'Oslo S' }, externalReferences: [{ origin: 'NSR', id: '1' }] },
    to: { latitude: 59, userQuery: { searchTerm: 'Hamar' } },
  });
});

// The fourth value, a stepfare purchase, lifts the limits on line and authority, but not those of
// one leg and one traveller.
test.each([
  ['over the mountains', [toBergen], [kari], false, 0],
  ['over the mountains within a period', [toBergen], [kari], true, 1],
  ['with a change', [local, local], [kari], true, 0],
  ['of two travellers', [local], [kari, kari], true, 0],
  ['with somebody else', [toLeg('X', 'SJN:Authority:1')], [kari], false, 0],
])('keeps only journeys that can be bought again: a journey %s', async (_, legs, passengers, wasStepfare, count) => {
  expect(await buy(legs, passengers, wasStepfare)).toBe(count);
});

// The first case stops at the type of the state; in the second the conversion of the place fails
// and the error is swallowed.
test('keeps nothing without a search or without a position', async () => {
  expect(await buy([local], [kari], false, { type: 'not-asked' })).toBe(0);
  expect(await buy([local], [kari], false, searched({ ...toPlace('Oslo'), position: undefined }))).toBe(0);
});
