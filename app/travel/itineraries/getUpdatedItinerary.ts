import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { endpoints } from '../../core/http/itineraryEndpoints';
import { baseFetchPost } from '../../core/http/typedFetch';
import { ItineraryV2Decoder } from './itineraryV2';

const ItineraryListDecoder = JsonDecoder.object(
  { itineraries: JsonDecoder.array(ItineraryV2Decoder, 'ItineraryV2ArrayDecoder') },
  'ItineraryListDecoder',
);

/** The journey with the times of now; an empty list when the planner no longer knows it. */
export const getUpdatedItinerary = (itineraryId: string): Promise<DecodedValue<typeof ItineraryListDecoder>> =>
  baseFetchPost(endpoints.travelPlannerRefreshThroughLegs(), { ids: [itineraryId] }, ItineraryListDecoder);
