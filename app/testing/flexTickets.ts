/*
 * Makes flex tickets and selected search fields for tests. The `RESROBOT` reference of a stop
 * comes from the length of its name, so 'Uppsala C' with 9 characters gets '74009', and names of
 * equal length share it.
 */
import type { FlexTicket } from '../travel/flex-tickets/FlexTicket';
import { PlaceType } from '../travel/places/selectablePlace';
import type { PlaceInputSelection } from '../travel/search-fields/searchFields';

/**
 * By default 3 of 10 rides are used, which leaves 7, and the end date is far enough away that
 * tests don't depend on today's date.
 */
export const toFlexTicket = (change: Partial<FlexTicket> = {}): FlexTicket => ({
  id: 'flex-1',
  dinteroOrderId: 'order-1',
  departureDestination: 'Stockholm C',
  arrivalDestination: 'Uppsala C',
  departureDestinationId: 'SILVER_RAIL:74STH',
  arrivalDestinationId: 'SILVER_RAIL:74UPP',
  numberOfRidesUsed: 3,
  totalNumberOfRides: 10,
  validTo: '2999-01-01T12:00:00Z',
  passengerType: 'ADULT',
  saleSystemOrderId: 'sr-1',
  productDescription: 'Flexbillett 10 reiser',
  passengerDescription: 'Voksen',
  saleSystem: 'SILVER_RAIL',
  ...change,
});

/** A search field with a Swedish railway station. */
export const toSwedishStop = (name: string, id: string): PlaceInputSelection => ({
  type: 'selected-place',
  value: {
    type: PlaceType.AutosuggestPlace,
    id: name,
    name,
    shortDescription: '',
    position: { latitude: 59.33, longitude: 18.06 },
    categories: [],
    externalReferences: [
      { id: `7400${name.length}`, origin: 'RESROBOT' },
      { id, origin: 'SILVER_RAIL' },
    ],
  },
});
