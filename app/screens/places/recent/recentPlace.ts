import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import {
  categoriesDecoder,
  externalReferenceDecoder,
  PositionDecoder,
} from '../../../travel/places/autosuggestDecoders';
import { type PlaceDetails, PlaceType, type RecentPlace } from '../../../travel/places/selectablePlace';

export const RecentPlaceDecoder = JsonDecoder.object<RecentPlace>(
  {
    id: JsonDecoder.string,
    type: JsonDecoder.constant(PlaceType.RecentPlace),
    name: JsonDecoder.string,
    shortDescription: JsonDecoder.string,
    position: PositionDecoder,
    categories: categoriesDecoder,
    externalReferences: JsonDecoder.failover([], JsonDecoder.array(externalReferenceDecoder, 'ExternalReferences')),
  },
  'RecentPlaceDecoder',
);

/** The app knows no categories for addresses and sights. */
export const isStop = ({ categories }: RecentPlace): boolean => categories.length > 0;

export const mapToRecentPlace = ({
  id,
  name,
  shortDescription,
  position,
  categories,
  externalReferences,
}: PlaceDetails): RecentPlace => ({
  id,
  type: PlaceType.RecentPlace,
  name,
  shortDescription,
  position,
  categories,
  externalReferences,
});
