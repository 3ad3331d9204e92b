import { randomUuid } from '../../platform/randomUuid';
import { type AutosuggestPlace, PlaceType } from '../../travel/places/selectablePlace';

/** The stop of a favourite as a place for the search; undefined if it isn't in the national register. */
export const getAutoSuggestPlaceUsingNSR = ({
  code,
  name,
}: {
  code: string;
  name: string;
}): AutosuggestPlace | undefined =>
  code.includes('NSR')
    ? {
        type: PlaceType.AutosuggestPlace,
        id: randomUuid(),
        name,
        shortDescription: '',
        // The position is unknown.
        position: { latitude: 0, longitude: 0 },
        categories: [],
        externalReferences: [{ origin: 'NSR', id: code }],
      }
    : undefined;
