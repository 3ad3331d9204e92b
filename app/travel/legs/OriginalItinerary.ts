import { type DecodedValue, type Decoder, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { decodeNonEmptyArray } from '../../core/decoding/lists';
import { DurationDecoder } from '../../core/formatting/Duration';
import { isPublicTransportLegMode, type PublicTransportLegMode } from './LegMode';
import { OperatorDecoder } from './Line';
import { LocationDecoder } from './Location';
import { ExternalReferencesDecoder } from './StopPlace';
import { SubmodeDecoder } from './Submode';

const { array, combine, failover, object, optional, string } = JsonDecoder;

/** The modes of booked legs. There are fewer than in a search. */
export const OriginalLegMode = {
  BUS: 'BUS',
  METRO: 'METRO',
  TRAIN: 'TRAIN',
  TRAM: 'TRAM',
  WATER: 'WATER',
  WALK: 'WALK',
  TRANSFER: 'TRANSFER',
  UNKNOWN: 'UNKNOWN',
} as const;

export type OriginalLegMode = (typeof OriginalLegMode)[keyof typeof OriginalLegMode];

const BaseOriginalLegDecoder = object(
  {
    mode: failover<OriginalLegMode>(
      OriginalLegMode.UNKNOWN,
      JsonDecoder.enumeration(OriginalLegMode, 'OriginalLegModeDecoder'),
    ),
    subMode: SubmodeDecoder,
    id: string,
    departureScheduled: string,
    arrivalScheduled: string,
    duration: DurationDecoder,
  },
  'BaseOriginalLegDecoder',
);

const BookedStopPlaceDecoder = object(
  {
    displayName: string,
    externalReferences: ExternalReferencesDecoder,
    location: LocationDecoder,
    platform: optional(string),
  },
  'StopPlaceDecoder',
);

export const PublicTransportOriginalLegDecoder = combine(
  BaseOriginalLegDecoder,
  object(
    {
      departureRealTime: optional(string),
      arrivalRealTime: optional(string),
      operator: OperatorDecoder,
      authority: optional(object({ id: string }, 'AuthorityDecoder')),
      line: object(
        { name: string, colour: string, textColour: string, serviceLineId: optional(string) },
        'LineDecoder',
      ),
      from: BookedStopPlaceDecoder,
      to: BookedStopPlaceDecoder,
    },
    'PublicTransportBaseLegDecoder',
  ),
);

type BaseOriginalLeg = DecodedValue<typeof BaseOriginalLegDecoder>;
export type BookedStopPlace = DecodedValue<typeof BookedStopPlaceDecoder>;
export type PublicTransportOriginalLeg = DecodedValue<typeof PublicTransportOriginalLegDecoder> & {
  mode: PublicTransportLegMode;
};
export type OriginalLeg =
  PublicTransportOriginalLeg | (BaseOriginalLeg & { mode: Exclude<OriginalLegMode, PublicTransportLegMode> });

/** For walks and transfers: keeps only the base members, whatever else the backend sends. */
const OtherOriginalLegDecoder = BaseOriginalLegDecoder.map(
  ({ mode, subMode, id, departureScheduled, arrivalScheduled, duration }) => ({
    mode,
    subMode,
    id,
    departureScheduled,
    arrivalScheduled,
    duration,
  }),
);

export const OriginalLegDecoder = BaseOriginalLegDecoder.chain(
  ({ mode }) =>
    (isPublicTransportLegMode(mode)
      ? PublicTransportOriginalLegDecoder
      : OtherOriginalLegDecoder) as Decoder<OriginalLeg>,
);

export const OriginalItineraryDecoder = object(
  {
    id: string,
    arrival: string,
    departure: string,
    legs: array(OriginalLegDecoder, 'OriginalLegDecoder').chain(decodeNonEmptyArray),
    totalDuration: DurationDecoder,
  },
  'OriginalItineraryDecoder',
);

/** An itinerary as it was booked. */
export type OriginalItinerary = DecodedValue<typeof OriginalItineraryDecoder>;
