import { JsonDecoder } from '../../core/decoding/JsonDecoder';

export interface TaxiAddress {
  street: string;
  houseNumber: string;
  district: string;
  postalCode: string;
  latitude: number;
  longitude: number;
}

/** The pick-up and drop-off address of a taxi. */
export interface TaxiRoute {
  from: TaxiAddress;
  to: TaxiAddress;
}

const { string, number } = JsonDecoder;

export const TaxiAddressDecoder = JsonDecoder.object<TaxiAddress>(
  {
    street: string,
    // Some places lack these.
    houseNumber: JsonDecoder.failover('', string),
    district: JsonDecoder.failover('', string),
    postalCode: JsonDecoder.failover('', string),
    latitude: number,
    longitude: number,
  },
  'TaxiAddressDecoder',
);

export const TaxiRouteDecoder = JsonDecoder.object<TaxiRoute>(
  { from: TaxiAddressDecoder, to: TaxiAddressDecoder },
  'TaxiRouteDecoder',
);

/** Whether the address is complete down to the house number. */
export function checkIfValidAddress(address: TaxiAddress | undefined): address is TaxiAddress {
  if (!address) return false;
  const { district, street, houseNumber, postalCode, latitude, longitude } = address;
  return [district, street, houseNumber, postalCode, latitude, longitude].every(Boolean);
}

export const getStreetAndNumber = ({ street, houseNumber }: Pick<TaxiAddress, 'street' | 'houseNumber'>): string =>
  `${street} ${houseNumber}`.trim();

/** A key for stored data of one order: equal for routes with the same two addresses. */
export const getKeyOfRoute = ({ from, to }: TaxiRoute): string =>
  [from, to].map(({ latitude, longitude }) => `${latitude},${longitude}`).join(' ');
