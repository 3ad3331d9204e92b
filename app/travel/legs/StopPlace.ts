import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { LocationDecoder } from './Location';

export const ExternalReferenceDecoder = JsonDecoder.object(
  { origin: JsonDecoder.string, code: JsonDecoder.string },
  'ExternalReferenceDecoder',
);

/** A stop's identifier in another register, such as "NSR". */
export type ExternalReference = DecodedValue<typeof ExternalReferenceDecoder>;

/**
 * If one reference is invalid the whole list becomes empty: with half a list, a search could use the wrong register.
 */
export const ExternalReferencesDecoder = JsonDecoder.failover(
  [],
  JsonDecoder.array(ExternalReferenceDecoder, 'ExternalReferencesDecoder'),
);

const PlatformDetailsDecoder = JsonDecoder.object(
  {
    length: JsonDecoder.number,
    sectors: JsonDecoder.array(
      JsonDecoder.object({ name: JsonDecoder.string, length: JsonDecoder.number }, 'SectorDecoder'),
      'SectorsDecoder',
    ),
  },
  'PlatformDetailsDecoder',
);

export const StopPlaceDecoder = JsonDecoder.object(
  {
    displayName: JsonDecoder.string,
    externalReferences: ExternalReferencesDecoder,
    stopRuleMessage: JsonDecoder.optional(JsonDecoder.string),
    timezone: JsonDecoder.string,
    platform: JsonDecoder.optional(JsonDecoder.string),
    description: JsonDecoder.optional(JsonDecoder.string),
    hasInaccuratePrediction: JsonDecoder.optional(JsonDecoder.boolean),
    location: JsonDecoder.optional(
      JsonDecoder.object({ latitude: JsonDecoder.number, longitude: JsonDecoder.number }, 'GpsDecoder'),
    ),
    platformDetails: JsonDecoder.optional(PlatformDetailsDecoder),
  },
  'StopPlaceDecoder',
);

export type StopPlace = DecodedValue<typeof StopPlaceDecoder>;

export const ItineraryV2PlaceDecoder = JsonDecoder.object(
  {
    displayName: JsonDecoder.string,
    location: LocationDecoder,
    timezone: JsonDecoder.failover('Europe/Oslo', JsonDecoder.string),
  },
  'ItineraryV2PlaceDecoder',
);

/** Where an itinerary, a walk, a bike ride or a flight begins or ends. */
export type ItineraryV2Place = DecodedValue<typeof ItineraryV2PlaceDecoder>;
