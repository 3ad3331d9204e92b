import { atom } from 'jotai';
import moment from 'moment-timezone';
import { JsonDecoder } from '../../../../core/decoding/JsonDecoder';
import { createAtom } from '../../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../../../core/storage/asyncStorageWithSetSelfEffect';
import { TravellersKeys } from '../../../../core/storage/travellersKeys';
import { type ItineraryV2, ItineraryV2Decoder } from '../../../../travel/itineraries/itineraryV2';
import { travelPlannerRules } from '../../travelPlannerRules';

/** Bookmarks are dropped some time after the journey has ended. */
export const lessThan30MinSinceArrival = ({ arrival }: ItineraryV2): boolean =>
  moment(arrival).add(travelPlannerRules.minutesWithEndedBookmark, 'minutes').isAfter(moment());

/** The bookmarked journey; there is only ever one. */
export const bookmarkedItineraryAtom = createAtom<ItineraryV2 | null>({
  key: GlobalStateKeys.BookmarkItineraryAtom,
  owner: 'traveller',
  default: null,
  persistence: asyncStorageWithSetSelfEffect(
    TravellersKeys.BookmarkedItinerary,
    JsonDecoder.nullable(ItineraryV2Decoder),
    true,
  ),
});

export const bookmarkedItinerarySelector = atom((get) => {
  const itinerary = get(bookmarkedItineraryAtom);
  return itinerary && lessThan30MinSinceArrival(itinerary) ? itinerary : null;
});
bookmarkedItinerarySelector.debugLabel = GlobalStateKeys.BookmarkItinerary;
