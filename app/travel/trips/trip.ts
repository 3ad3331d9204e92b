import moment from 'moment-timezone';
import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { lenientArray } from '../../core/decoding/recovery';
import { CurrencyAmountWithoutTaxDecoder } from '../../core/formatting/Currency';
import { DurationDecoder } from '../../core/formatting/Duration';
import { LogSource } from '../../core/logging/LogSource';
import { LocationDecoder } from '../legs/Location';
import { DistributionSourceDecoder } from '../sale-systems/DistributionSource';
import { BoughtLegDecoder } from './boughtLeg';

const { boolean, failover, number, object, string } = JsonDecoder;

const maybeText = maybe(string);
const texts = lenientArray(string, 'TextsDecoder');

/** Digits are sent as a text or as a number. */
const TextOrNumberDecoder = JsonDecoder.oneOf([string, number.map(String)], 'TextOrNumberDecoder');
export const TicketIdDecoder = TextOrNumberDecoder;

const TripPlaceDecoder = object({ displayName: string, location: maybe(LocationDecoder) }, 'TripPlaceDecoder');

const getDurationBetween = (start: string, end: string) => {
  const minutes = Math.max(0, moment(end).diff(moment(start), 'minutes'));
  return { days: 0, hours: Math.floor(minutes / 60), minutes: minutes % 60 };
};

const BoughtItineraryDecoder = object(
  {
    id: string,
    from: TripPlaceDecoder,
    to: TripPlaceDecoder,
    departureTime: string,
    arrivalTime: string,
    totalDuration: maybe(DurationDecoder),
    legs: lenientArray(BoughtLegDecoder, 'TripLegs', LogSource.TICKETS),
  },
  'BoughtItineraryDecoder',
).map((itinerary) => ({
  ...itinerary,
  totalDuration: itinerary.totalDuration ?? getDurationBetween(itinerary.departureTime, itinerary.arrivalTime),
}));

const SeasonAndZoneTicketInformationDecoder = object(
  {
    type: string,
    ticketDescription: failover('', string),
    passengerDescription: failover('', string),
    from: maybeText,
    to: maybeText,
    fromId: maybeText,
    toId: maybeText,
    zones: maybe(texts),
    operator: failover('', string),
    sendToOthersType: maybeText,
    isEligibleForSeatReservation: failover(false, boolean),
    isEligibleForExtraZones: failover(false, boolean),
    supplementProducts: maybe(texts),
    turnitSeasonTicketMetadata: maybe(
      object(
        {
          firstZoneName: string,
          secondZoneName: string,
          firstZoneBusStopIds: texts,
          secondZoneBusStopIds: texts,
        },
        'TurnitSeasonTicketMetadataDecoder',
      ),
    ),
  },
  'SeasonAndZoneTicketInformationDecoder',
);

const ValidationLineDecoder = object(
  {
    name: failover('', string),
    modality: failover('', string),
    colors: maybe(object({ background: string }, 'LineColorsDecoder')),
  },
  'ValidationLineDecoder',
);

const ValidationReservationDecoder = object(
  {
    carNumber: maybe(TextOrNumberDecoder),
    floorNumber: maybe(TextOrNumberDecoder),
    seat: maybe(TextOrNumberDecoder),
    accommodationType: maybeText,
  },
  'ValidationReservationDecoder',
);

const ValidationJourneyDecoder = object(
  {
    from: maybeText,
    to: maybeText,
    journeyType: failover('', string),
    trainNumber: maybe(TextOrNumberDecoder),
    line: maybe(ValidationLineDecoder),
    zones: maybe(texts),
    reservation: maybe(ValidationReservationDecoder),
  },
  'ValidationJourneyDecoder',
);

const ValidationFetchInfoDecoder = object(
  {
    fetchFrom: string,
    fetchTo: string,
    operatingTimeOffsetInMinutes: failover(0, number),
    token: string,
  },
  'ValidationFetchInfoDecoder',
);

const TicketValidationDecoder = object(
  {
    ticketId: TicketIdDecoder,
    validFrom: string,
    validTo: string,
    passengerDescription: failover('', string),
    passengerType: failover('', string),
    productName: failover('', string),
    operator: failover(
      { id: '', displayName: '' },
      object({ id: failover('', string), displayName: failover('', string) }, 'ValidationOperatorDecoder'),
    ),
    journey: maybe(ValidationJourneyDecoder),
    belongsTo: failover({ belongsOn: '' }, object({ belongsOn: string }, 'BelongsToDecoder')),
    validationFetchInfo: maybe(ValidationFetchInfoDecoder),
    distributionReference: maybe(object({ id: TextOrNumberDecoder }, 'DistributionReferenceDecoder')),
    pdfUrl: maybeText,
  },
  'TicketValidationDecoder',
);

const OrderExternalReferenceDecoder = object(
  { id: string, source: maybe(DistributionSourceDecoder) },
  'OrderExternalReferenceDecoder',
);

/** The members that all kinds of trips have. */
const common = {
  orderId: string,
  earliestValidFrom: string,
  latestValidTo: string,
  validations: maybe(lenientArray(TicketValidationDecoder, 'TicketValidationsDecoder', LogSource.TICKETS)),
  numberOfPassengers: failover(1, number),
  hideValidationButtonUntil: maybeText,
  externalReferences: maybe(lenientArray(OrderExternalReferenceDecoder, 'OrderExternalReferencesDecoder')),
  buyerUserId: maybe(TicketIdDecoder),
  isStepfare: maybe(boolean),
  totalPrice: maybe(CurrencyAmountWithoutTaxDecoder),
};

export const ItineraryTripDecoder = object(
  { ...common, itinerary: BoughtItineraryDecoder, seasonAndZoneTicketInformation: JsonDecoder.constant(undefined) },
  'ItineraryTripDecoder',
);

export const SeasonOrZoneTripDecoder = object(
  {
    ...common,
    itinerary: JsonDecoder.constant(undefined),
    seasonAndZoneTicketInformation: SeasonAndZoneTicketInformationDecoder,
  },
  'SeasonOrZoneTripDecoder',
);

export type BoughtItinerary = DecodedValue<typeof BoughtItineraryDecoder>;
export type SeasonAndZoneTicketInformation = DecodedValue<typeof SeasonAndZoneTicketInformationDecoder>;
export type ValidationJourney = DecodedValue<typeof ValidationJourneyDecoder>;
export type TicketValidation = DecodedValue<typeof TicketValidationDecoder>;
export type OrderExternalReference = DecodedValue<typeof OrderExternalReferenceDecoder>;

/** A journey that was bought. */
export type ItineraryTrip = DecodedValue<typeof ItineraryTripDecoder> & { type: 'trip' };
/** A season ticket, or a single ticket for zones. */
export type SeasonOrZoneTrip = DecodedValue<typeof SeasonOrZoneTripDecoder> & { type: 'trip' };
/** A bought trip of today's backend. Older tickets have a type of their own. */
export type Trip = ItineraryTrip | SeasonOrZoneTrip;
