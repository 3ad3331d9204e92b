import type { SearchQueryPlace } from '../../../travel/legs/SearchQueryDecoder';
import type { ExternalReference } from '../../../travel/legs/StopPlace';
import {
  getDisplayTextOfSelectablePlace,
  getExternalReferenceOfSelectablePlace,
  getPositionOfSelectablePlace,
  type SelectablePlace,
} from '../../../travel/places/selectablePlace';

/** A place to search again. Name and references can be those of the stop where the ride began or ended. */
export async function mapToSearchQuery(
  place: SelectablePlace,
  searchTerm?: string,
  references?: ExternalReference[],
): Promise<SearchQueryPlace> {
  const position = await getPositionOfSelectablePlace(place);
  if (!position) throw new Error('A place without a position can not be searched');
  return {
    latitude: position.latitude,
    longitude: position.longitude,
    userQuery: { searchTerm: searchTerm ?? getDisplayTextOfSelectablePlace(place) },
    externalReferences:
      references?.map(({ origin, code }) => ({ origin, id: code })) ?? getExternalReferenceOfSelectablePlace(place),
  };
}
