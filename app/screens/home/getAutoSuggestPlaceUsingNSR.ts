import { randomUuid } from '../../platform/randomUuid';
import { type AutosuggestPlace, PlaceType } from '../../travel/places/selectablePlace';

/** The stop of a favourite as a place that was searched for; none for one that isn't in the national register. */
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
        // Where it lies isn't known.
        position: { latitude: 0, longitude: 0 },
        categories: [],
        externalReferences: [{ origin: 'NSR', id: code }],
      }
    : undefined;
