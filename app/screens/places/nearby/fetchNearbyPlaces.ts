import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { urlPath } from '../../../core/http/urlPath';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import type { OperatorFilter } from '../../../travel/operators/operatorFilter';
import {
  categoriesDecoder,
  externalReferenceDecoder,
  PositionDecoder,
} from '../../../travel/places/autosuggestDecoders';
import { type NearbyPlace, PlaceType, type Position } from '../../../travel/places/selectablePlace';
import { LOCATION_SERVICE } from '../autosuggest/locationService';

export const NearbyPlaceDecoder = JsonDecoder.object<NearbyPlace>(
  {
    type: JsonDecoder.constant(PlaceType.NearbyPlace),
    id: JsonDecoder.string,
    position: PositionDecoder,
    categories: categoriesDecoder,
    name: JsonDecoder.string,
    shortDescription: JsonDecoder.string,
    externalReferences: JsonDecoder.array(externalReferenceDecoder, 'ExternalReferences'),
  },
  'NearbyPlaceDecoder',
);

export const NearbyPlacesResponseDecoder = JsonDecoder.object(
  { results: JsonDecoder.array(NearbyPlaceDecoder, 'ResultsDecoder') },
  'NearbyPlacesResponseDecoder',
);

/** Stops and stations near a position in Norway; undefined if the request fails. */
export async function askForNearbyPlaces(
  position: Position,
  operatorFilter?: OperatorFilter,
): Promise<NearbyPlace[] | undefined> {
  try {
    const near = urlPath`${LOCATION_SERVICE}/places/v1/nearby?position=${`${position.latitude},${position.longitude}`}`;
    const answer = await baseFetch(operatorFilter ? urlPath`${near}&operatorFilter=${operatorFilter}` : near);
    return (await NearbyPlacesResponseDecoder.decodeToPromise(answer)).results;
  } catch (error) {
    remoteLogger.warn(LogSource.PLACE_SEARCH, 'Failed to fetch Nearby Places, returning empty list.', error);
    return undefined;
  }
}

/** Like `askForNearbyPlaces`, but returns an empty list after a failure. */
export const fetchNearbyPlaces = async (position: Position, operatorFilter?: OperatorFilter): Promise<NearbyPlace[]> =>
  (await askForNearbyPlaces(position, operatorFilter)) ?? [];
