import { act, fireEvent } from '@testing-library/react-native';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { renderInStack } from '../../../../testing/renderInStack';
import { settle } from '../../../../testing/settle';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { ItineraryProvider } from '../../../../travel/search/itinerary-context/ItineraryProvider';
import { accommodationStatesAtom } from '../state/accommodationState';
import { groupsAtom, type SelectedGroup } from '../state/groupState';
import { offersAtom } from '../state/offersState';
import { orderStateAtom } from '../state/orderState';
import { AccommodationSelectionScreen } from './AccommodationSelectionScreen';

const seat = { accommodationType: 'STANDARD_SEATING', name: 'Sitteplass' };
const order = toOrderAnswer('N1', { legs: [{ id: 'a' }, { id: 'b' }] }) as unknown as BookingDetails;

const toLeg = (legId: string, availableAccommodations: AccommodationOnLeg[]) => ({
  legId,
  availableAccommodations,
  legMetadata: { from: `Fra ${legId}`, to: `Til ${legId}`, mode: 'TRAIN', line: { name: 'R1', colour: '#00685E' } },
});

const Places = () => (
  <ItineraryProvider>
    <AccommodationSelectionScreen />
  </ItineraryProvider>
);

/** Opens the step for a leg each, without any choice so far. */
async function openStep(...places: AccommodationOnLeg[][]) {
  const network = fakeNetwork(() => jsonResponse(order));
  const legs = places.map((some, index) => toLeg('ab'.charAt(index), some));
  const view = await renderInStack(
    { AccommodationSelectionScreen: Places, SummaryScreen: () => null },
    undefined,
    (store) => {
      const group = { name: 'Lavpris', legsInGroup: legs, fromPrice: { value: 14900, currency: 'NOK' } };
      store.set(orderStateAtom, { type: 'present', order });
      store.set(offersAtom, {
        offers: [{ itineraryId: 'i', segmentOffers: [{ id: 's', groups: [] }] } as unknown as ItineraryOffer],
      });
      store.set(groupsAtom, [{ segmentId: 's', type: 'selected', group } as unknown as SelectedGroup]);
      store.set(
        accommodationStatesAtom,
        legs.map(({ legId }) => ({ legId, type: 'not-selected', showWarning: false })),
      );
    },
  );
  const press = (role: 'button' | 'radio', name: string | RegExp) => fireEvent.press(view.getByRole(role, { name }));
  return { ...view, network, press, getBodies: () => network.requests.map(({ body }) => body) };
}

test('going on opens the next leg without a place, and warns only if that leg still has none', async () => {
  const { press, getByText, queryByText, queryByRole, getRouteName } = await openStep([seat], [seat]);
  await press('radio', /^Sitteplass/);
  await press('button', 'Fortsett');
  expect(queryByRole('button', { name: /^Fra b-Til b Lukk/ })).not.toBeNull();
  expect(queryByText('Velg plass for denne strekningen')).toBeNull();
  await press('button', 'Fortsett');
  getByText('Velg plass for denne strekningen');
  expect(getRouteName()).toBe('AccommodationSelectionScreen');
});

test('a place on the next leg can be chosen while the previous leg is still being saved', async () => {
  const { network, press, getByRole, getBodies } = await openStep([seat], [seat]);
  const { answer } = network;
  const saved = Promise.withResolvers<Response>();
  network.answer = () => saved.promise;
  await press('radio', /^Sitteplass/);
  await press('button', /^Fra b-Til b Åpne/);
  network.answer = answer;
  await press('radio', /^Sitteplass/);
  expect(getByRole('radio', { name: /^Sitteplass/ })).toBeSelected();
  saved.resolve(jsonResponse(order));
  await act(settle);
  expect(getBodies()).toMatchObject([{ legId: 'a' }, { legId: 'b' }]);
  expect(getByRole('radio', { name: /^Sitteplass/ })).toBeSelected();
});

test('while saving, shows the place pressed last without details of earlier choices', async () => {
  const cabin = { accommodationType: 'SLEEP', name: 'Kupé', limit: { minimum: 1, maximum: 2 } };
  const comfort = { accommodationType: 'COMFORT', name: 'Komfort' };
  const { network, press, getByRole, getByText, queryByText } = await openStep([cabin, seat, comfort], [seat]);
  await press('radio', /^Kupé/);
  getByText('Velg antall kupéer');
  const answers = [Promise.withResolvers<Response>(), Promise.withResolvers<Response>()] as const;
  const waiting = [...answers];
  network.answer = () => waiting.shift()?.promise ?? jsonResponse(order);
  await press('radio', /^Sitteplass/);
  expect(queryByText('Velg antall kupéer')).toBeNull();
  await press('radio', /^Komfort/);
  const answerInCar = (index: 0 | 1, carNumber: number) => {
    const legs = [{ id: 'a', seats: [{ type: 'TRAIN', carNumber, seatNumber: 21 }] }];
    answers[index].resolve(jsonResponse(toOrderAnswer('N1', { legs })));
    return act(settle);
  };
  await answerInCar(0, 3);
  expect(queryByText('Vogn 3, sete 21')).toBeNull();
  await press('button', /^Fra a-Til a Lukk/);
  await press('button', /^Fra a-Til a Åpne/);
  expect(getByRole('radio', { name: /^Komfort/ })).toBeSelected();
  await answerInCar(1, 4);
  getByText('Vogn 4, sete 21');
});

test('saves several wishes for a bed together, and asks for a required one before going on', async () => {
  const toPlace = (type: 'LADIES' | 'MEN' | 'LOWER_BED' | 'UPPER_BED') => ({ type, name: type });
  const wish = (type: 'COMPARTMENT_TYPE' | 'PLACEMENT_ORIENTATION_SLEEP', optional: boolean, ...types: string[]) => {
    const [first, ...others] = types.map((one) => toPlace(one as 'MEN'));
    if (!first) throw new Error('No places');
    return { type, name: type, selectedPlace: first, availablePlaces: [first, ...others], optional };
  };
  const bed: AccommodationOnLeg = {
    accommodationType: 'SLEEP',
    name: 'Seng',
    limit: { minimum: 1, maximum: 2 },
    availablePlaceSelections: [
      wish('COMPARTMENT_TYPE', false, 'LADIES', 'MEN'),
      wish('PLACEMENT_ORIENTATION_SLEEP', true, 'LOWER_BED', 'UPPER_BED'),
    ],
  };
  const { network, press, getByText, getByRole, queryByText, getRouteName, getBodies } = await openStep([bed]);
  await press('radio', /^Seng/);
  await press('button', 'Fortsett');
  getByText('Ett valg til trengs for denne plassen');
  expect(getRouteName()).toBe('AccommodationSelectionScreen');
  const { answer } = network;
  network.answer = () => jsonResponse({ message: 'Opptatt' }, 409);
  await press('radio', 'LADIES');
  expect(getByRole('radio', { name: 'LADIES' })).not.toBeChecked();
  network.answer = answer;
  await press('radio', 'LADIES');
  expect(getByRole('radio', { name: 'LADIES' })).toBeChecked();
  expect(queryByText('Ett valg til trengs for denne plassen')).toBeNull();
  await press('radio', 'UPPER_BED');
  await press('radio', 'LOWER_BED');
  await press('button', 'Legg til en');
  expect(getBodies().at(-1)).toMatchObject({
    numberOfSleepingCompartments: 2,
    selectedOptions: [
      { optionType: 'COMPARTMENT_TYPE', selectedType: 'LADIES' },
      { optionType: 'PLACEMENT_ORIENTATION_SLEEP', selectedType: 'LOWER_BED' },
    ],
  });
  await press('button', 'Fortsett');
  expect(getRouteName()).toBe('SummaryScreen');
});

test('keeps the number of compartments within its limit, also when a wish changes', async () => {
  const places = [
    { type: 'LOWER_BED', name: 'Nederst' },
    { type: 'UPPER_BED', name: 'Øverst' },
  ] as const;
  const { network, press, getBodies } = await openStep([
    {
      accommodationType: 'SLEEP',
      name: 'Sovekupé',
      limit: { minimum: 1, maximum: 2 },
      availablePlaceSelections: [
        {
          type: 'PLACEMENT_ORIENTATION_SLEEP',
          name: 'Seng',
          selectedPlace: places[0],
          availablePlaces: [...places],
          optional: true,
        },
      ],
    },
  ]);
  await press('radio', /^Sovekupé/);
  await press('button', 'Fjern en');
  await press('button', 'Legg til en');
  await press('button', 'Legg til en');
  await press('radio', 'Øverst');
  expect(getBodies()).toMatchObject([
    { numberOfSleepingCompartments: 1, selectedOptions: [] },
    { numberOfSleepingCompartments: 2 },
    {
      numberOfSleepingCompartments: 2,
      selectedOptions: [{ optionType: 'PLACEMENT_ORIENTATION_SLEEP', selectedType: 'UPPER_BED' }],
    },
  ]);
  const { promise, resolve } = Promise.withResolvers<void>();
  network.answer = () => promise.then(() => jsonResponse(order));
  await press('radio', 'Nederst');
  await press('button', 'Fjern en'); // before the order knows of the lower bed
  resolve();
  await act(settle);
  expect(getBodies().at(-1)).toMatchObject({
    numberOfSleepingCompartments: 1,
    selectedOptions: [{ selectedType: 'LOWER_BED' }],
  });
});

test('asks for the type of compartment, but not for a placement with only one option', async () => {
  const anywhere = { type: 'UNSPECIFIED_SEATING', name: 'Hvor som helst' } as const;
  const women = { type: 'LADIES', name: 'Kvinner' } as const;
  const { press, getByText, getByRole, getAllByRole, queryByText } = await openStep([
    {
      accommodationType: 'SECOND_CLASS_BED_IN_LARGE_SLEEP_COMPARTMENT',
      name: 'Seng',
      availablePlaceSelections: [
        { type: 'COMPARTMENT_TYPE', name: 'Kupé', selectedPlace: women, availablePlaces: [women], optional: false },
        {
          type: 'PLACEMENT_ORIENTATION',
          name: 'Plassering',
          selectedPlace: anywhere,
          availablePlaces: [anywhere],
          optional: true,
        },
      ],
    },
  ]);
  await press('radio', /^Seng/);
  getByText('Velg kupétype.');
  expect(queryByText('Plassering')).toBeNull();
  expect(getByRole('radio', { name: 'Kvinner' })).not.toBeChecked();
  await press('radio', 'Kvinner');
  getByText('Velg kupétype.');
  const [, closeInfo] = getAllByRole('button', { name: 'Lukk' }); // after the screen's own
  await fireEvent.press(closeInfo as never);
  expect(queryByText('Velg kupétype.')).toBeNull();
});
