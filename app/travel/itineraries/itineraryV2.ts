import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { decodeNonEmptyArray } from '../../core/decoding/lists';
import { lenientArray } from '../../core/decoding/recovery';
import { DurationDecoder } from '../../core/formatting/Duration';
import { isDelayedAtLeastOneMinute } from '../legs/delays';
import type { Leg } from '../legs/Leg';
import { LegDecoder } from '../legs/LegDecoder';
import { LegMode } from '../legs/LegMode';
import { isPublicTransportLeg } from '../legs/legPredicates';
import { ItineraryV2PlaceDecoder } from '../legs/StopPlace';
import { ValueTagDecoder } from '../offers/ValueTag';
import { ItineraryTagDecoder, TravelPlannerMessagesDecoder } from './plannerMessages';

const { array, failover, object, optional, string } = JsonDecoder;

export const ValueTagsDecoder = failover([], lenientArray(ValueTagDecoder, 'ValueTagsDecoder'));

export const ItineraryV2Decoder = object(
  {
    id: string,
    departure: string,
    arrival: string,
    totalDuration: DurationDecoder,
    legs: array(LegDecoder, 'LegsDecoder').chain(decodeNonEmptyArray),
    from: ItineraryV2PlaceDecoder,
    to: ItineraryV2PlaceDecoder,
    tag: optional(ItineraryTagDecoder),
    messages: optional(TravelPlannerMessagesDecoder),
    permittedValueTags: optional(ValueTagsDecoder),
  },
  'ItineraryV2Decoder',
);

/** One way to travel between two places. */
export type ItineraryV2 = DecodedValue<typeof ItineraryV2Decoder>;

const isOnly = ({ legs }: ItineraryV2, mode: LegMode) => legs.length === 1 && legs[0]?.mode === mode;

export const isWalkSuggestion = (itinerary: ItineraryV2) => isOnly(itinerary, LegMode.WALK);
export const isBikeSuggestion = (itinerary: ItineraryV2) => isOnly(itinerary, LegMode.BIKE);
export const hasOnlyWalkSuggestions = (itineraries: ItineraryV2[]) => itineraries.every(isWalkSuggestion);

const getRide = (leg: Leg | undefined) => (leg && isPublicTransportLeg(leg) ? leg : undefined);

export function isDepartureDelayed({ legs }: ItineraryV2): boolean {
  const ride = getRide(legs[0]);
  return ride !== undefined && isDelayedAtLeastOneMinute(ride.departureScheduled, ride.departureRealTime);
}

export function isArrivalDelayed({ legs }: ItineraryV2): boolean {
  const ride = getRide(legs.at(-1));
  return ride !== undefined && isDelayedAtLeastOneMinute(ride.arrivalScheduled, ride.arrivalRealTime);
}

/** Whether the sales system Silver Rail knows one of its stops. */
export const isItineraryFromSilverRail = ({ legs }: ItineraryV2): boolean =>
  legs
    .filter(isPublicTransportLeg)
    .flatMap(({ from, to }) => [...from.externalReferences, ...to.externalReferences])
    .some(({ origin }) => origin === 'SILVER_RAIL');
