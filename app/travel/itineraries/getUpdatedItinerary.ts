import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { endpoints } from '../../core/http/itineraryEndpoints';
import { baseFetchPost } from '../../core/http/typedFetch';
import { type ItineraryV2, ItineraryV2Decoder } from './itineraryV2';

const ItineraryListDecoder = JsonDecoder.object(
  { itineraries: JsonDecoder.array(ItineraryV2Decoder, 'ItineraryV2ArrayDecoder') },
  'ItineraryListDecoder',
);

const KnownItinerariesDecoder = JsonDecoder.object(
  { itineraries: lenientArray(ItineraryV2Decoder, 'KnownItinerariesDecoder') },
  'KnownItineraryListDecoder',
);

/** The journey with its current times; the list is empty when the planner no longer knows the journey. */
export const getUpdatedItinerary = (
  itineraryId: string,
  patience: number,
): Promise<DecodedValue<typeof ItineraryListDecoder>> =>
  baseFetchPost(endpoints.travelPlannerRefreshThroughLegs(), { ids: [itineraryId] }, ItineraryListDecoder, {
    patience,
  });

/** Loads the current times of these journeys, and returns those that have changed. */
export async function findChangedItineraries(known: ItineraryV2[]): Promise<ItineraryV2[]> {
  const body = { ids: known.map(({ id }) => id) };
  const { itineraries } = await baseFetchPost(
    endpoints.travelPlannerRefreshThroughLegs(),
    body,
    KnownItinerariesDecoder,
  );
  const newestById = new Map(itineraries.map((newest) => [newest.id, newest]));
  return known.flatMap((one) => {
    const newest = { ...one, ...newestById.get(one.id) };
    return JSON.stringify(newest) === JSON.stringify(one) ? [] : [newest];
  });
}
