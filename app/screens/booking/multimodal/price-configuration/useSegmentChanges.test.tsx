import { act, renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { PriceConfiguration } from '../../../../travel/offers/SegmentOffers';
import { BookingContextProvider, useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import type { Journeys } from '../../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { noParty } from '../../../../travel/passengers/Party';
import { useSegmentChanges } from './useSegmentChanges';

const cabin = {
  ...{ accommodationType: 'SLEEP', name: 'Kupé', selectedQuantity: 2, limit: { minimum: 1, maximum: 3 } },
  selections: [{ type: 'BED', availableTypes: [{ type: 'LOWER', name: 'Nede' }], selectedType: 'LOWER' }],
} as AccommodationOnLeg;

const order = toOrderAnswer('changes', { legs: [{ id: 'a' }, { id: 'b', accommodation: cabin }] });
const journey = order.journeys[0] as unknown as Journeys;
const entry = (id: string) => ({ id, price: { value: 1, currency: 'NOK' }, forced: id === 'forced' });
const offer = {
  segmentOffers: [0, 1].map(() => ({ groups: [{ priceConfigurationIds: ['ticket', 'forced'] }] })),
  connectedSegmentOffers: [{ connectedPriceConfigurations: [entry('ticket'), entry('forced')] }],
} as unknown as ItineraryOffer;

async function open(itineraryOffer = offer) {
  const network = fakeNetwork(() => jsonResponse(order));
  const { result, rerender } = await renderHook(
    ({ currentSegmentIndex }: { currentSegmentIndex: number }) => {
      const { initiateBookingContext } = useBookingContext();
      useEffect(() => initiateBookingContext(order as unknown as BookingDetails, noParty), [initiateBookingContext]);
      return useSegmentChanges({ singleJourney: journey, itineraryOffer, currentSegmentIndex });
    },
    { wrapper: BookingContextProvider, initialProps: { currentSegmentIndex: 1 } },
  );
  const change = async (...values: Parameters<typeof result.current.onUpdateAccommodation>) => {
    await act(async () => void (await result.current.onUpdateAccommodation(...values)));
    return network.requests.splice(0).map(({ body }) => body);
  };
  return { network, result, rerender, change };
}

test('changing the number of compartments keeps the wishes, and the other way round', async () => {
  const { change } = await open();
  const options = [{ optionType: 'BED', selectedType: 'LOWER' }];
  const place = { segmentId: 'segment-b', legId: 'b', accommodationType: 'SLEEP' };
  expect(await change(cabin, 0, undefined, 3)).toEqual([
    { ...place, selectedOptions: options, numberOfSleepingCompartments: 3 },
  ]);
  const upper = [{ optionType: 'BED', selectedType: 'UPPER' }];
  expect(await change(cabin, 0, upper)).toEqual([
    { ...place, selectedOptions: upper, numberOfSleepingCompartments: 2 },
  ]);
  expect(await change(cabin, 0)).toEqual([]);
  expect(await change({ accommodationType: 'SEAT_SELECTION_BUS', name: 'Sete' }, 0)).toEqual([]);
  expect(await change({ accommodationType: 'SEAT', name: 'Sete' }, 0)).toEqual([
    { ...place, accommodationType: 'SEAT', selectedOptions: [] },
  ]);
});

test('a ticket that doesn’t fit the previous segment’s ticket isn’t selected', async () => {
  expect((await open()).result.current.selectedPriceConfiguration).toBeUndefined();
  const free = await open({ ...offer, connectedSegmentOffers: [] });
  expect(free.result.current.selectedPriceConfiguration?.id).toBe('ticket');
});

test('a ticket that is still being saved is selected on its own segment only', async () => {
  const { network, result, rerender } = await open();
  const saved = Promise.withResolvers<Response>();
  network.answer = () => saved.promise;
  await act(async () => void result.current.onUpdatePriceConfiguration({ id: 'forced' } as PriceConfiguration));
  expect(result.current.selectedPriceConfiguration?.id).toBe('forced');
  await rerender({ currentSegmentIndex: 0 });
  expect(result.current.selectedPriceConfiguration?.id).toBe('ticket');
  expect(result.current.onUpdatePriceConfiguration({ id: 'ticket' } as PriceConfiguration)).toBeUndefined();
  await act(async () => saved.resolve(jsonResponse(order)));
});
