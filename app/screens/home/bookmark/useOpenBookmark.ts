import { useFocusEffect } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { useCallback, useRef, useState } from 'react';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useLatestRequest } from '../../../core/lifecycle/latestRequest';
import { NavigatedFrom } from '../../../core/navigation/NavigatedFrom';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getUpdatedItinerary } from '../../../travel/itineraries/getUpdatedItinerary';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { useBookmarkedItinerary } from '../../travel-planner/details/bookmark/useBookmarkedItinerary';
import { useOpenJourney } from '../useOpenJourney';
import { bookmarkTexts } from './bookmarkTexts';

const analyticsEvents = createAnalyticsEvents('BOOKMARK_USER_VIEWED_DETAILS', 'TP_SUGGESTION_BOOKMARK_GONE_REMOTE');

/** Undefined if no response arrives in time. The stored journey is then used instead. */
const updateItinerary = async (id: string): Promise<ItineraryV2[] | undefined> =>
  (await getUpdatedItinerary(id, 5000).catch(doNothingAndReturnUndefined))?.itineraries;

/** Opens the bookmarked journey with current times, unless the traveller has left the screen in the meantime. */
export function useOpenBookmark() {
  const showDetails = useOpenJourney(NavigatedFrom.BOOKMARKED_ITINERARY);
  const { setBookmarkedItinerary, removeBookmarkedItinerary } = useBookmarkedItinerary();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [isBusy, setIsBusy] = useState(false);
  const openings = useLatestRequest();
  const isOpening = useRef((): boolean => false);
  useFocusEffect(
    useCallback(
      () => () => {
        openings.end();
        setIsBusy(false);
      },
      [openings],
    ),
  );

  const open = async (bookmark: ItineraryV2) => {
    if (isOpening.current()) return;
    const isWanted = openings.begin();
    isOpening.current = isWanted;
    setIsBusy(true);
    analyticsEvents.BOOKMARK_USER_VIEWED_DETAILS();
    const itineraries = await updateItinerary(bookmark.id);
    if (!isWanted()) return;
    openings.end();
    setIsBusy(false);

    const [updated] = itineraries ?? [bookmark];
    if (!updated) {
      setSnackbar({ text: bookmarkTexts('bookmark_expired_in_short_lived'), variant: 'error' });
      analyticsEvents.TP_SUGGESTION_BOOKMARK_GONE_REMOTE();
      removeBookmarkedItinerary();
      return;
    }
    if (itineraries) setBookmarkedItinerary(updated);
    showDetails(updated);
  };
  return { isBusy, open };
}
