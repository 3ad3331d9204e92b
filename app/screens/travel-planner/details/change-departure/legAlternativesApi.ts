import { type DecodedValue, JsonDecoder } from '../../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../../core/http/baseFetch';
import { endpoints } from '../../../../core/http/itineraryEndpoints';
import { type ItineraryV2, ItineraryV2Decoder } from '../../../../travel/itineraries/itineraryV2';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';

export const ItineraryLegAlternativeDecoder = JsonDecoder.object<{ itineraryId: string; leg: PublicTransportLeg }>(
  { itineraryId: JsonDecoder.string, leg: JsonDecoder.succeed },
  'ItineraryLegAlternativeDecoder',
);

/** Another departure for a leg, with the id of the itinerary that the backend stores it in. */
export type ItineraryLegAlternative = DecodedValue<typeof ItineraryLegAlternativeDecoder>;

export const ItineraryLegAlternativesResultDecoder = JsonDecoder.object(
  { alternatives: JsonDecoder.array(ItineraryLegAlternativeDecoder, 'AlternativesDecoder') },
  'ItineraryLegAlternativesResultDecoder',
);

export async function fetchItineraryLegAlternatives(itineraryId: string, legId: string) {
  const json = await baseFetch(endpoints.travelPlannerLegAlternatives(itineraryId, legId), { method: 'GET' });
  const result = ItineraryLegAlternativesResultDecoder.decode(json);
  if (!result.isOk) throw result.error;
  return result.value;
}

/** Replaces one leg of an itinerary and returns the new itinerary. Rejects when the response is invalid. */
export async function replaceItineraryFromAlternativeLegRequest(
  itineraryId: string,
  legId: string,
  targetItineraryId: string,
  targetLegId: string,
): Promise<ItineraryV2> {
  const json = await baseFetch(endpoints.travelPlannerReplaceItineraryFromAlternative(itineraryId, legId), {
    method: 'POST',
    body: JSON.stringify({ targetItineraryId, targetLegId }),
  });
  const result = ItineraryV2Decoder.decode(json);
  if (!result.isOk) throw result.error;
  return result.value;
}
