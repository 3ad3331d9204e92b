/*
 * Runs the accommodation hook against a fake network and a separate store, and checks what the
 * legs show after bookings, changes, lost or late answers and syncs with the order. Each test
 * begins with start(), which stores the order and the chosen groups. Tests that change a place
 * call initiate first, because a change only maps over existing entries and would alter nothing in
 * an empty list. Assigning network.answer decides how later requests end.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { useAlertState } from '../../../../components/dialogs/useAlertState';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import {
  getSeatsFromSelectedAccommodation,
  getSelectedAccommodationNameForLeg,
  isUpdatingAccommodationOnLeg,
} from './accommodationQueries';
import { accommodationStatesAtom, syncPlacesFromOrder, useAccommodationState } from './accommodationState';
import { groupsAtom, type SelectedGroup } from './groupState';
import { orderStateAtom } from './orderState';
import { hasUpgradedAtom } from './upgradeState';

/**
 * The name equals the type, so getDetails, which compares names, and syncPlacesFromOrder, which
 * compares types, agree on what counts as the same accommodation.
 */
const place = (accommodationType: string, soldOut = false): AccommodationOnLeg => ({
  accommodationType,
  name: accommodationType,
  soldOut,
});
const [seat, comfort] = [place('STANDARD_SEATING'), place('COMFORT')];
const leg = (legId: string, ...availableAccommodations: AccommodationOnLeg[]) => ({ legId, availableAccommodations });
/**
 * Holds just the fields that these tests need, hence the cast. The name also yields the price
 * configuration ids: 'a' gives 'a1' and 'a2'.
 */
const chosen = (segmentId: string, name: string, ...legsInGroup: object[]) =>
  ({
    segmentId,
    type: 'selected',
    group: { name, legsInGroup, priceConfigurationIds: [`${name}1`, `${name}2`] },
  }) as unknown as SelectedGroup;
/**
 * One leg for each initial state: 'open' has two places on sale and stays unselected, 'settled'
 * has one left because COMFORT is sold out, and 'local' offers none.
 */
const groups = [
  chosen('s1', 'a', leg('open', seat, comfort), leg('settled', seat, place('COMFORT', true))),
  chosen('s2', 'b', leg('local')),
];
const legs = [{ id: 'open' }, { id: 'settled', seats: [{ type: 'TRAIN', seatNumber: '12' }] }, { id: 'local' }];
const order = toOrderAnswer('N1', { legs }) as unknown as BookingDetails;

async function start() {
  const network = fakeNetwork(() => jsonResponse(toOrderAnswer('N1', { legs, total: 24900 })));
  const store = createStore();
  store.set(orderStateAtom, { type: 'present', order });
  store.set(groupsAtom, groups);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  // Both hooks share one store and one component, so a single result shows the places as well as
  // the alert.
  const { result } = await renderHook(() => ({ ...useAccommodationState(), ...useAlertState() }), { wrapper });
  const initiate = () => act(async () => result.current.initiateAccommodationsState(groups, order));
  // A function, because result.current is replaced on each render and a stored copy would go
  // stale.
  return { network, store, initiate, state: () => result.current };
}

test('books the chosen ticket types, with the place if a leg has only one left', async () => {
  const { network, store, initiate, state } = await start();
  store.set(hasUpgradedAtom, true);
  expect(await initiate()).toBe(true);
  expect(store.get(hasUpgradedAtom)).toBe(false); // the new tickets can be upgraded, too
  // The segment id comes from the order, not from the group's 's1', which is only the fallback.
  // 'open' and 'local' are left out since neither has exactly one place on sale.
  expect(network.requests).toMatchObject([
    {
      url: expect.stringMatching(/N1\/book-price-configurations$/),
      body: {
        possiblePriceConfigurationIds: ['a1', 'a2', 'b1', 'b2'],
        chosenAccommodations: [
          { segmentId: 'segment-settled', legId: 'settled', accommodationType: 'STANDARD_SEATING' },
        ],
      },
    },
  ]);
  expect(state().accommodationStates.map(({ type }) => type)).toEqual(['not-selected', 'selected', 'not-offered']);
  expect(getSeatsFromSelectedAccommodation(state().accommodationStates, 'settled')).toHaveLength(1);
  expect(getSeatsFromSelectedAccommodation(state().accommodationStates, 'open')).toEqual([]);
  expect(store.get(orderStateAtom)).toMatchObject({
    type: 'present',
    order: { order: { totalPrice: { value: 24900 } } },
  });
});

// Both outcomes must be silent: initiate checks isStillWanted after a success as well as in its
// catch block.
test.each([200, 410])('ignores an answer with %i if another ticket type was chosen meanwhile', async (status) => {
  const { network, store, initiate, state } = await start();
  network.answer = () => jsonResponse(toOrderAnswer('N1'), status);
  // Not awaited yet, so that the ticket type changes while the request is under way.
  const answer = initiate();
  store.set(groupsAtom, [chosen('s1', 'other'), ...groups.slice(1)]);
  expect(await answer).toBe(false);
  expect(state().accommodationStates).toEqual([]);
  expect(state().alertState).toBeNull();
});

test('a failed change keeps the earlier place and shows an error', async () => {
  const { network, initiate, state } = await start();
  await initiate();
  // Reads the states at the time of the call, so a second choice builds on the result of the
  // first.
  const choose = (accommodation: AccommodationOnLeg) =>
    act(async () =>
      state().updateAccommodationState('open', order, state().accommodationStates, groups, accommodation),
    );
  const getName = () => getSelectedAccommodationNameForLeg(state().accommodationStates, leg('open') as never);
  await choose(comfort);
  // No number of compartments is expected, as only SLEEP gets a minimum count.
  expect(network.requests.at(-1)?.body).toEqual({
    segmentId: 'segment-open',
    legId: 'open',
    accommodationType: 'COMFORT',
    selectedOptions: [],
  });
  expect(getName()).toBe('COMFORT');
  network.answer = () => jsonResponse({ message: 'Utsolgt' }, 409);
  await choose(seat);
  // The failure clears `wanted`, and getPlace falls back to the stored COMFORT.
  expect(getName()).toBe('COMFORT');
  expect(isUpdatingAccommodationOnLeg(state().accommodationStates, 'open')).toBe(false);
  expect(state().alertState).toMatchObject({ message: 'Utsolgt' });
});

test('a lost answer doesn’t matter if the order holds the choice', async () => {
  const { network, initiate, state } = await start();
  await initiate();
  const accommodation = { ...comfort, selectedQuantity: 1 };
  const seats = [{ type: 'TRAIN', seatNumber: '4' }];
  // Only the POST gets lost. Other requests get an order that holds COMFORT on 'open', which
  // confirms the first choice below but contradicts the second.
  network.answer = ({ method }) => {
    if (method === 'POST') throw new TypeError('Network request failed');
    return jsonResponse(toOrderAnswer('N1', { legs: [{ id: 'open', accommodation, seats }] }));
  };
  const choose = (place: AccommodationOnLeg) =>
    act(async () => state().updateAccommodationState('open', order, state().accommodationStates, groups, place));
  await choose(comfort);
  expect(state().alertState).toBeNull();
  expect(state().accommodationStates[0]).toMatchObject({ type: 'selected', accommodation: comfort });
  expect(getSeatsFromSelectedAccommodation(state().accommodationStates, 'open')).toHaveLength(1);
  await choose(seat);
  expect(state().alertState).not.toBeNull();
  expect(getSelectedAccommodationNameForLeg(state().accommodationStates, leg('open') as never)).toBe('COMFORT');
});

// STANDARD_SEATING is the only place on sale on 'settled', so an order with COMFORT there doesn't
// match. 'open' matches in both cases, having neither a preselected nor a held place.
test.each([
  ['holds', seat, true],
  ['doesn’t hold', comfort, false],
])(
  'after a lost answer, the ticket types are booked if the order %s them with their places',
  async (_name, accommodation, isBooked) => {
    const { network, store, state } = await start();
    const [first] = groups as [SelectedGroup];
    // The order must hold these ids too, or areGroupsOnOrder would be false even with the right
    // place.
    const wanted = { ...first, group: { ...first.group, priceConfigurationIds: ['ticket'] } };
    store.set(groupsAtom, [wanted]);
    network.answer = ({ method }) => {
      if (method === 'POST') throw new TypeError('Network request failed');
      return jsonResponse(toOrderAnswer('N1', { legs: [{ id: 'open' }, { id: 'settled', accommodation }] }));
    };
    await act(async () => expect(await state().initiateAccommodationsState([wanted], order)).toBe(isBooked));
    // The group has two legs and each gets an entry; after a failure the list stays empty.
    expect(state().accommodationStates).toHaveLength(isBooked ? 2 : 0);
    expect(state().alertState === null).toBe(isBooked);
  },
);

test('shows no error about a place if the traveller has chosen another one since', async () => {
  const { network, initiate, state } = await start();
  await initiate();
  const { answer } = network;
  const choose = (place: AccommodationOnLeg) =>
    state().updateAccommodationState('open', order, state().accommodationStates, groups, place);
  await act(async () => {
    // Fails one request only: the first call puts the normal answer back for the second.
    network.answer = () => {
      network.answer = answer;
      return jsonResponse({ message: 'Utsolgt' }, 409);
    };
    // Both changes start before an answer arrives, so SEATING has replaced COMFORT as `wanted`
    // when the 409 is handled. The failure then no longer concerns the current choice.
    await Promise.all([choose(comfort), choose(seat)]);
  });
  expect(network.requests.slice(-2)).toMatchObject([
    { body: { accommodationType: 'COMFORT' } },
    { body: { accommodationType: 'STANDARD_SEATING' } },
  ]);
  expect(state().alertState).toBeNull();
  expect(state().accommodationStates[0]).toMatchObject({ accommodation: seat, wanted: undefined });
});

test('an answer that comes minutes late doesn’t undo a wish that has been saved since', async () => {
  const { network, initiate, state } = await start();
  await initiate();
  const { answer } = network;
  // Settled by hand below, which lets the second change finish before the first is answered.
  const late = Promise.withResolvers<Response>();
  const wish = { optionType: 'PLACEMENT_ORIENTATION_SLEEP', selectedType: 'LOWER_BED' } as const;
  const choose = (made?: typeof wish) =>
    state().updateAccommodationState('open', order, state().accommodationStates, groups, comfort, undefined, made);
  jest.useFakeTimers();
  await act(async () => {
    network.answer = () => {
      network.answer = answer;
      return late.promise;
    };
    // The first change carries no wishes, the second the bed. Applying the first one last would
    // empty the wishes again.
    const changes = [choose(), choose(wish)];
    await jest.advanceTimersByTimeAsync(31_000);
    // Must come before late.resolve: the leg is then selected with nothing pending, the state that
    // changeOnOrder leaves alone.
    await changes[1];
    late.resolve(jsonResponse(toOrderAnswer('N1', { legs })));
    await changes[0];
  });
  jest.useRealTimers();
  expect(state().accommodationStates[0]).toMatchObject({ type: 'selected', accommodation: comfort, wishes: [wish] });
});

// SLEEP starts with its minimum of 1 and takes the order's quantity, 2. COMFORT has no count to
// start with, so its quantity of 1 isn't taken for compartments.
test.each([
  ['SLEEP', 2, 2],
  ['COMFORT', 1, undefined],
])('takes over the order’s place: %s, %d times', async (accommodationType, selectedQuantity, compartments) => {
  const { store } = await start();
  const cabin = { ...place('SLEEP'), limit: { minimum: 1, maximum: 3 } };
  // The cabin has to be among the offered places, because a different accommodation is looked up
  // there and the state stays unchanged if it isn't found.
  store.set(groupsAtom, [chosen('s1', 'a', leg('open', seat, comfort, cabin))]);
  store.set(accommodationStatesAtom, [{ legId: 'open', type: 'selected', accommodation: seat, seats: [], wishes: [] }]);
  const accommodation = { accommodationType, name: accommodationType, selectedQuantity };
  const held = toOrderAnswer('N1', { legs: [{ id: 'open', accommodation }] }) as unknown as BookingDetails;
  syncPlacesFromOrder(store, held);
  expect(store.get(accommodationStatesAtom)).toMatchObject([
    { accommodation: { accommodationType }, numberOfSleepingCompartments: compartments },
  ]);
});

test('takes over the number of compartments and the bed that the order holds', async () => {
  const { store } = await start();
  const cabin = { ...place('SLEEP'), limit: { minimum: 1, maximum: 3 } };
  const [type, selectedType] = ['PLACEMENT_ORIENTATION_SLEEP', 'LOWER_BED'] as const;
  const wishes = [{ optionType: type, selectedType: 'UPPER_BED' } as const];
  const shown = { accommodation: cabin, numberOfSleepingCompartments: 1, wishes };
  // The type already matches the order's, so the cabin needn't be on offer in the groups. Only the
  // count, from 1 to 2, and the bed, from upper to lower, have to follow.
  store.set(accommodationStatesAtom, [{ legId: 'open', type: 'selected', seats: [], ...shown }]);
  const accommodation = { ...cabin, selectedQuantity: 2, selections: [{ type, selectedType, availableTypes: [] }] };
  const held = toOrderAnswer('N1', { legs: [{ id: 'open', accommodation }] }) as unknown as BookingDetails;
  syncPlacesFromOrder(store, held);
  expect(store.get(accommodationStatesAtom)).toMatchObject([
    { accommodation: cabin, numberOfSleepingCompartments: 2, wishes: [{ optionType: type, selectedType }] },
  ]);
});

test('ignores an answer that belongs to the previous purchase of the same journey', async () => {
  const { store, initiate, state } = await start();
  await initiate();
  await act(async () => {
    const answer = state().updateAccommodationState('open', order, state().accommodationStates, groups, comfort);
    // The new purchase has the same leg id, so only the order id tells them apart. Without that
    // check in setLeg, the answer for N1 would select COMFORT here.
    store.set(orderStateAtom, { type: 'present', order: { ...order, id: 'N2' } });
    store.set(accommodationStatesAtom, [{ legId: 'open', type: 'not-selected', showWarning: false }]);
    // Waits until the old answer has been handled; otherwise the expectation could pass too early.
    await answer;
  });
  expect(state().accommodationStates).toMatchObject([{ type: 'not-selected' }]);
});
