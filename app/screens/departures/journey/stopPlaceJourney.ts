/*
 * Decodes a platform together with the vehicles that leave from it and arrive at it. Departures
 * and arrivals go through the same decoder, so entries of both lists have one shape. The types are
 * derived from the decoders, which keeps them in step when a field is added or made optional.
 */
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { PublicTransportLegModeDecoder } from '../../../travel/legs/LegMode';
import { LineDecoder } from '../../../travel/legs/Line';
import { SituationMessageDecoder } from '../../../travel/legs/SituationMessage';
import { SubmodeDecoder } from '../../../travel/legs/Submode';

const { array, boolean, object, optional, string } = JsonDecoder;

const SituationsDecoder = array(SituationMessageDecoder, 'SituationsDecoder');

/**
 * The times and the date stay strings, so whoever shows them has to parse them, using the timezone
 * that comes with each entry.
 */
const StopPlaceJourneyDecoder = object(
  {
    scheduledTime: string,
    realTime: string,
    timezone: string,
    line: LineDecoder,
    transportMode: PublicTransportLegModeDecoder,
    transportSubmode: optional(SubmodeDecoder),
    situations: SituationsDecoder,
    serviceJourneyId: string,
    forBoarding: boolean,
    forAlighting: boolean,
    cancellation: optional(boolean),
    date: string,
  },
  'StopPlaceJourneyDecoder',
);

/** One departure or arrival at a platform. */
export type StopPlaceJourney = DecodedValue<typeof StopPlaceJourneyDecoder>;

/**
 * Both lists are required, unlike the description.
 */
export const QuayWithStopPlaceJourneysDecoder = object(
  {
    platform: string,
    description: optional(string),
    transportMode: PublicTransportLegModeDecoder,
    transportSubmode: optional(SubmodeDecoder),
    situations: SituationsDecoder,
    departures: array(StopPlaceJourneyDecoder, 'DeparturesDecoder'),
    arrivals: array(StopPlaceJourneyDecoder, 'ArrivalsDecoder'),
    nsrStopPlaceCode: string,
  },
  'QuayWithStopPlaceJourneysDecoder',
);

export type QuayWithStopPlaceJourneys = DecodedValue<typeof QuayWithStopPlaceJourneysDecoder>;
