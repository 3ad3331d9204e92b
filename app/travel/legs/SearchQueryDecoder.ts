import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

/** A place that was searched for, stored so that the search can be repeated. */
export const SearchQueryDecoder = JsonDecoder.object(
  {
    latitude: JsonDecoder.number,
    longitude: JsonDecoder.number,
    userQuery: JsonDecoder.object({ searchTerm: JsonDecoder.string }, 'UserQueryDecoder'),
    externalReferences: JsonDecoder.array(
      JsonDecoder.object({ origin: JsonDecoder.string, id: JsonDecoder.string }, 'SearchReferenceDecoder'),
      'SearchReferencesDecoder',
    ),
  },
  'SearchQueryDecoder',
);

export type SearchQueryPlace = DecodedValue<typeof SearchQueryDecoder>;
