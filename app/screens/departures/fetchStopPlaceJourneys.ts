import type { Moment } from 'moment-timezone';
import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { formatServerDate } from '../../core/formatting/backendDateFormats';
import { baseFetch } from '../../core/http/baseFetch';
import { endpoints } from '../../core/http/itineraryEndpoints';
import type { LegMode } from '../../travel/legs/LegMode';
import type { ExternalReference } from '../../travel/places/selectablePlace';
import type { DeparturesOrArrivals } from './journey/departuresOrArrivals';
import { QuayWithStopPlaceJourneysDecoder } from './journey/stopPlaceJourney';

const StopPlaceJourneysResponseDecoder = JsonDecoder.object(
  { name: JsonDecoder.string, quays: JsonDecoder.array(QuayWithStopPlaceJourneysDecoder, 'QuaysDecoder') },
  'StopPlaceJourneysResponseDecoder',
);

export type StopPlaceJourneysResponse = DecodedValue<typeof StopPlaceJourneysResponseDecoder>;

/** Departures or arrivals of a stop from the given time. An empty list of modes means all. */
export async function fetchStopPlaceJourneys(
  references: ExternalReference[],
  startTime: Moment,
  includeModes: LegMode[] = [],
  departuresOrArrivals: DeparturesOrArrivals,
): Promise<StopPlaceJourneysResponse> {
  const json = await baseFetch(endpoints.stopPlaceJourneys(), {
    method: 'POST',
    headers: { Accept: 'application/json' },
    body: JSON.stringify({
      references,
      startTime: formatServerDate(startTime),
      includeModes,
      departuresOrArrivals,
    }),
  });
  return StopPlaceJourneysResponseDecoder.decodeToPromise(json);
}
