import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { lessThan30MinSinceArrival } from '../../travel-planner/details/bookmark/bookmarkedItinerary';
import { useBookmarkedItinerary } from '../../travel-planner/details/bookmark/useBookmarkedItinerary';

const MINUTE = 60_000;

/** The bookmarked journey until it has ended. The home screen may stay open for days. */
export function useShownBookmark(): ItineraryV2 | undefined {
  useRerenderEvery(MINUTE);
  const isOn = useFeatureFlag('show-bookmark-itinerary');
  const { bookmarkedItinerary } = useBookmarkedItinerary();
  return isOn && bookmarkedItinerary && lessThan30MinSinceArrival(bookmarkedItinerary)
    ? bookmarkedItinerary
    : undefined;
}
