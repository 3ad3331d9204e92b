import { JsonDecoder } from '../../core/decoding/JsonDecoder';

export interface TaxiAddress {
  street: string;
  houseNumber: string;
  district: string;
  postalCode: string;
  latitude: number;
  longitude: number;
}

/** Where a taxi picks somebody up, and where it brings them. */
export interface TaxiRoute {
  from: TaxiAddress;
  to: TaxiAddress;
}

const { string, number } = JsonDecoder;

export const TaxiAddressDecoder = JsonDecoder.object<TaxiAddress>(
  {
    street: string,
    // Not every place has all of them.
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

/** Whether it names a door: a place or a street alone lacks some of it. */
export function checkIfValidAddress(address: TaxiAddress | undefined): address is TaxiAddress {
  if (!address) return false;
  const { district, street, houseNumber, postalCode, latitude, longitude } = address;
  return [district, street, houseNumber, postalCode, latitude, longitude].every(Boolean);
}

/** As it stands on a door and in every list. */
export const getStreetAndNumber = ({ street, houseNumber }: Pick<TaxiAddress, 'street' | 'houseNumber'>): string =>
  `${street} ${houseNumber}`.trim();

/** Equal for the same two doors; tells stored data of one order from those of another. */
export const getKeyOfRoute = ({ from, to }: TaxiRoute): string =>
  [from, to].map(({ latitude, longitude }) => `${latitude},${longitude}`).join(' ');
