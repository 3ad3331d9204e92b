import type { StyleProp, ViewStyle } from 'react-native';
import { MenuNavigationButton } from '../../../../components/buttons/MenuNavigationButton';
import { LikeFill24Icon, LikeOutline24Icon } from '../../../../design-system/icons';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { itineraryDetailsTexts } from '../itineraryDetailsTexts';
import { lessThan30MinSinceArrival } from './bookmarkedItinerary';
import { useBookmarkedItinerary } from './useBookmarkedItinerary';

interface BookmarkItineraryButtonProps {
  itinerary: ItineraryV2;
  style?: StyleProp<ViewStyle>;
}

/** Bookmarks the journey, or removes the bookmark. */
export function BookmarkItineraryButton({ itinerary, style }: BookmarkItineraryButtonProps) {
  const { isBookmarked, toggleBookmarkItinerary } = useBookmarkedItinerary();
  if (!lessThan30MinSinceArrival(itinerary)) return null;
  const isOn = isBookmarked(itinerary);
  return (
    <MenuNavigationButton
      text={itineraryDetailsTexts(isOn ? 'bookmark_itinerary_remove_button' : 'bookmark_itinerary_add_button')}
      icon={isOn ? <LikeFill24Icon color="darkTeal" /> : <LikeOutline24Icon />}
      textVariant="sm"
      fontWeight="normal"
      onPress={() => toggleBookmarkItinerary(itinerary)}
      style={style}
    />
  );
}
