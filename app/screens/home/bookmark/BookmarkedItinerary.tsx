import moment from 'moment-timezone';
import { HomeComponentTitle } from '../../../components/layout/HomeComponentTitle';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { ColorInlineLoader } from '../../../design-system/InlineLoaders';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { bookmarkTexts as text } from './bookmarkTexts';
import { useOpenBookmark } from './useOpenBookmark';
import { useShownBookmark } from './useShownBookmark';

export function BookmarkedItinerary() {
  const bookmarkedItinerary = useShownBookmark();
  if (!bookmarkedItinerary) return null;
  return (
    <Box>
      <HomeComponentTitle
        title={text('bookmarked_itinerary')}
        shouldShowTitleButton={false}
        buttonText=""
        buttonAccessibilityLabel=""
      />
      <BookmarkCard itinerary={bookmarkedItinerary} />
    </Box>
  );
}

function BookmarkCard({ itinerary }: { itinerary: ItineraryV2 }) {
  const { isBusy, open } = useOpenBookmark();
  const destination = `${capitalizeFirstLetter(text('to'))} ${itinerary.to.displayName}`;
  const departure = getFormattedDate(moment(itinerary.departure), DateFormat.DateTimeShortMonth);
  return (
    <Box alignSelf="flex-start" maxWidth={200} aria-busy={isBusy}>
      <PressableCard
        variant="floating"
        padding={2}
        accessibilityLabel={`${destination}. ${departure}`}
        onPress={() => void open(itinerary)}
      >
        <Text variant="md" fontWeight="bold">
          {destination}
        </Text>
        <Box justifyContent="center">
          <Text variant="sm" color="dimGrey" opacity={isBusy ? 0 : 1}>
            {departure}
          </Text>
          {isBusy ? (
            <Box position="absolute" alignSelf="center">
              <ColorInlineLoader height={20} />
            </Box>
          ) : null}
        </Box>
      </PressableCard>
    </Box>
  );
}
