import { type DecodedValue, type Decoder, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { lenientArray } from '../../core/decoding/recovery';
import { DurationDecoder } from '../../core/formatting/Duration';
import type { Leg } from '../legs/Leg';
import { LegDecoder } from '../legs/LegDecoder';
import { LegMode } from '../legs/LegMode';

const { combine, failover, number, object, oneOf, string } = JsonDecoder;

const maybeText = maybe(string);
const textOrNumber = oneOf([string, number.map(String)], 'TextOrNumberDecoder');

/** Keeps the readable parts of a leg that doesn't match its mode. */
const SalvagedLegDecoder: Decoder<Leg> = object(
  {
    id: failover('', string),
    departureScheduled: string,
    arrivalScheduled: string,
    duration: failover({ days: 0, hours: 0, minutes: 0 }, DurationDecoder),
    shape: failover('', string),
    mode: JsonDecoder.constant(LegMode.UNKNOWN),
  },
  'SalvagedLegDecoder',
);

const SeatReservationDecoder = object(
  {
    /** The numbers of seats or beds. */
    seats: failover([], lenientArray(textOrNumber, 'SeatNumbersDecoder')),
    carNumber: maybe(textOrNumber),
    /** On a double-decker bus. */
    floorNumber: maybe(textOrNumber),
    accommodationType: maybeText,
    accommodationDisplayName: maybeText,
  },
  'SeatReservationDecoder',
);

const ZoneInfoDecoder = object(
  {
    operator: maybeText,
    zones: failover([], lenientArray(string, 'ZonesDecoder')),
    startTime: string,
    endTime: string,
    additionalZoneInformation: maybeText,
  },
  'ZoneInfoDecoder',
);

const product = { name: string, count: failover(1, number) };
const ProductDecoder = object(product, 'ProductDecoder');
const AddonProductDecoder = object({ ...product, type: failover('', string) }, 'AddonProductDecoder');

/** A leg with the seats that were bought for it. */
export const BoughtLegDecoder = combine(
  oneOf([LegDecoder, SalvagedLegDecoder], 'TripLeg'),
  object(
    {
      seats: maybe(lenientArray(SeatReservationDecoder, 'SeatReservationsDecoder')),
      zoneInfo: maybe(ZoneInfoDecoder),
      products: maybe(lenientArray(ProductDecoder, 'ProductsDecoder')),
      addonProducts: maybe(lenientArray(AddonProductDecoder, 'AddonProductsDecoder')),
    },
    'BoughtLegDecoder',
  ),
);

export type BoughtSeat = DecodedValue<typeof SeatReservationDecoder>;
export type LegZoneInfo = DecodedValue<typeof ZoneInfoDecoder>;
export type BoughtProduct = DecodedValue<typeof ProductDecoder>;
export type AddonProduct = DecodedValue<typeof AddonProductDecoder>;
export type BoughtLeg = DecodedValue<typeof BoughtLegDecoder>;
