import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { lenientArray } from '../../core/decoding/recovery';
import { LogSource } from '../../core/logging/LogSource';
import { TaxiRouteDecoder } from './TaxiAddress';

const { string, number, boolean, optional } = JsonDecoder;

/** A ride in the traveller's list of purchases. An unknown status is accepted and counts as over. */
const TaxiTripDecoder = JsonDecoder.object(
  { tripId: string, from: string, to: string, status: string, requestedPickupTime: string },
  'TaxiTripDecoder',
);
export type TaxiTrip = DecodedValue<typeof TaxiTripDecoder>;

export const TaxiTripListDecoder = JsonDecoder.object(
  { trips: lenientArray(TaxiTripDecoder, 'TaxiTripsDecoder', LogSource.TAXI) },
  'TaxiTripListDecoder',
);
export type TaxiTripList = DecodedValue<typeof TaxiTripListDecoder>;

/** A ride's car and its position. */
interface TaxiTrackingStatus {
  carId?: string | undefined;
  latitude?: number | undefined;
  longitude?: number | undefined;
}

const TaxiTrackingStatusDecoder = JsonDecoder.object<TaxiTrackingStatus>(
  { carId: maybe(string), latitude: maybe(number), longitude: maybe(number) },
  'TaxiTrackingStatusDecoder',
);

/** The status of a booked ride and the position of its car. */
export const TaxiTripStatusDecoder = JsonDecoder.object(
  { status: string, trackingStatus: maybe(TaxiTrackingStatusDecoder) },
  'TaxiTripStatusDecoder',
);
export type TaxiTripStatus = DecodedValue<typeof TaxiTripStatusDecoder>;

export const TaxiTripDetailsDecoder = JsonDecoder.object(
  {
    status: string,
    requestedPickUpTime: string,
    offerPriceInOre: JsonDecoder.failover(0, number),
    finalPriceInOre: JsonDecoder.failover(0, number),
    companyName: string,
    hasRating: JsonDecoder.failover(false, boolean),
    route: TaxiRouteDecoder,
    bookingNumber: maybe(string),
    companyPhoneNumber: maybe(string),
    companyEmail: maybe(string),
  },
  'TaxiTripDetailsDecoder',
);
export type TaxiTripDetails = DecodedValue<typeof TaxiTripDetailsDecoder>;

const DestinationDecoder = JsonDecoder.object(
  { street: string, houseNumber: JsonDecoder.failover('', string) },
  'DestinationDecoder',
);

export const TaxiRatingDetailsDecoder = JsonDecoder.object(
  {
    tripId: string,
    companyName: string,
    to: maybe(DestinationDecoder),
    offerPriceInKroner: maybe(number),
    finalPriceInKroner: maybe(number),
    companyPhoneNumber: maybe(string),
    companyEmail: maybe(string),
    bookingNumber: maybe(string),
  },
  'TaxiRatingDetailsDecoder',
);
/** The ride to be rated. Prices are in whole kroner. */
export type TaxiRatingDetails = DecodedValue<typeof TaxiRatingDetailsDecoder>;

interface LastUnratedTaxiTrip {
  includesUnratedTrip: boolean;
  tripRatingDetails?: TaxiRatingDetails | undefined;
}

export const LastUnratedTaxiTripDecoder = JsonDecoder.object<LastUnratedTaxiTrip>(
  { includesUnratedTrip: boolean, tripRatingDetails: optional(TaxiRatingDetailsDecoder) },
  'LastUnratedTaxiTripDecoder',
);

export interface TaxiRatingRequest {
  /** From 1 to 5. */
  ratingScore: number;
  message: string;
  tags: string[];
}
