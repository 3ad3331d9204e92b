import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { TimeOutline18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { useItineraryContext } from '../../../travel/search/itinerary-context/ItineraryProvider';
import { searchResultTexts } from './searchResultTexts';

interface ItinerariesSectionHeaderProps {
  title: string;
  arriveBy: boolean;
  sectionIndex: number;
  isFetchingEarlierItineraries: boolean;
  /** Undefined when there is no time to search backwards from. */
  onFetchEarlierItineraries: (() => void) | undefined;
}

/** The day's heading. The first one also has the button for earlier journeys. */
export function ItinerariesSectionHeader({
  title,
  arriveBy,
  sectionIndex,
  isFetchingEarlierItineraries,
  onFetchEarlierItineraries,
}: ItinerariesSectionHeaderProps) {
  const [{ type }] = useItineraryContext();
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      justifyContent="space-between"
      paddingHorizontal={3}
      paddingTop={1.5}
      paddingBottom={3}
    >
      <Box backgroundColor="teal.500" borderRadius="sm" paddingHorizontal={1.5} paddingVertical={0.5}>
        <Text variant="sm" fontWeight="bold" color="white" accessibilityRole="header">
          {title}
        </Text>
      </Box>
      {sectionIndex === 0 && onFetchEarlierItineraries && (
        <Button
          variant="ghost"
          size="xs"
          marginRight="-2"
          rightIcon={<TimeOutline18Icon />}
          isLoading={isFetchingEarlierItineraries}
          isDisabled={type !== 'has-itineraries'}
          onPress={onFetchEarlierItineraries}
        >
          {searchResultTexts(arriveBy ? 'fetch_later_arrival' : 'fetch_earlier')}
        </Button>
      )}
    </Box>
  );
}
