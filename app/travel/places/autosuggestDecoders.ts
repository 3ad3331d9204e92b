import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { PlaceCategoryId } from './placeCategories';
import { type AutosuggestPlace, PlaceType } from './selectablePlace';

export const PositionDecoder = JsonDecoder.object(
  { latitude: JsonDecoder.number, longitude: JsonDecoder.number },
  'PositionDecoder',
);

const categoryDecoder = JsonDecoder.object(
  { id: JsonDecoder.enumeration<PlaceCategoryId>(PlaceCategoryId, 'categoryIdDecoder') },
  'categoryDecoder',
);

/** Categories that the app doesn't know are left out. */
export const categoriesDecoder = lenientArray(categoryDecoder, 'categoriesDecoder');

export const externalReferenceDecoder = JsonDecoder.object(
  { id: JsonDecoder.string, origin: JsonDecoder.string },
  'externalReferenceDecoder',
);

export const AutosuggestPlaceDecoder = JsonDecoder.object<AutosuggestPlace>(
  {
    type: JsonDecoder.constant(PlaceType.AutosuggestPlace),
    id: JsonDecoder.string,
    name: JsonDecoder.string,
    categories: categoriesDecoder,
    position: PositionDecoder,
    shortDescription: JsonDecoder.string,
    externalReferences: JsonDecoder.failover(
      [],
      JsonDecoder.array(externalReferenceDecoder, 'externalReferenceListDecoder'),
    ),
  },
  'AutosuggestPlaceDecoder',
);

export const autosuggestResponseDecoder = JsonDecoder.object(
  {
    suggestions: JsonDecoder.array(AutosuggestPlaceDecoder, 'autosuggestPlaceListDecoder'),
    /** A notice to show in place of an empty result. */
    message: JsonDecoder.optional(
      JsonDecoder.object({ header: JsonDecoder.string, text: JsonDecoder.string }, 'autosuggestMessageDecoder'),
    ),
  },
  'autosuggestResponseDecoder',
);

export type AutosuggestResponse = DecodedValue<typeof autosuggestResponseDecoder>;
