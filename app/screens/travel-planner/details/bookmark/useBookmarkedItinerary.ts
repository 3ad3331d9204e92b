import { useFocusEffect } from '@react-navigation/native';
import { useAtom, useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import moment from 'moment-timezone';
import { useCallback } from 'react';
import { bottomSnackbarStateAtom } from '../../../../components/messages/BottomSnackbar';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { itineraryDetailsTexts } from '../itineraryDetailsTexts';
import { bookmarkedItineraryAtom, lessThan30MinSinceArrival } from './bookmarkedItinerary';

const analyticsEvents = createAnalyticsEvents(
  'TP_SUGGESTION_BOOKMARK_ADDED',
  'TP_SUGGESTION_BOOKMARK_REMOVED',
  'TP_SUGGESTION_BOOKMARK_AUTO_CLEANED',
);

/** Keeps the message above the price and the button at the bottom of the screen. */
const ABOVE_FOOTER = 92;

export function useBookmarkedItinerary() {
  const [bookmarkedItinerary, setBookmark] = useAtom(bookmarkedItineraryAtom);
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);

  useFocusEffect(
    useCallback(() => {
      if (!bookmarkedItinerary || lessThan30MinSinceArrival(bookmarkedItinerary)) return;
      setBookmark(RESET);
      analyticsEvents.TP_SUGGESTION_BOOKMARK_AUTO_CLEANED();
    }, [bookmarkedItinerary, setBookmark]),
  );

  const isBookmarked = ({ id }: ItineraryV2) => bookmarkedItinerary?.id === id;
  const toggleBookmarkItinerary = (itinerary: ItineraryV2) => {
    const wasBookmarked = isBookmarked(itinerary);
    setBookmark(wasBookmarked ? RESET : itinerary);
    setSnackbar({
      text: itineraryDetailsTexts(
        wasBookmarked ? 'bookmark_itinerary_removed_toast' : 'bookmark_itinerary_added_toast',
      ),
      variant: 'success',
      yPosition: ABOVE_FOOTER,
    });
    if (wasBookmarked) analyticsEvents.TP_SUGGESTION_BOOKMARK_REMOVED();
    else {
      const daysUntilJourney = moment(itinerary.departure).diff(moment(), 'days');
      analyticsEvents.TP_SUGGESTION_BOOKMARK_ADDED({ daysUntilJourney });
    }
  };
  return {
    isBookmarked,
    bookmarkedItinerary,
    toggleBookmarkItinerary,
    removeBookmarkedItinerary: () => setBookmark(RESET),
    setBookmarkedItinerary: (itinerary: ItineraryV2) => setBookmark(itinerary),
  };
}
