import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { ArrowRightFill24Icon } from '../../../design-system/icons';
import { ColorSpinner } from '../../../design-system/Spinners';
import { Text } from '../../../design-system/Text';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { Favorite } from '../../favourites/favoritesApi';
import { homeRules } from '../homeRules';
import { homeFavoritesTexts as text } from './homeFavoritesTexts';

interface NextDepartureListFooterProps {
  departures: ItineraryV2[];
  noMoreDepartures: boolean;
  fetchLater: () => void;
  fetchRequest: FetchRequestState<ItineraryV2[]>;
  navigateToDepartures: () => void;
  type: Favorite['type'];
}

/** After the last departure: a button for later ones or, once enough are shown, for the travel planner. */
export function NextDepartureListFooter({
  departures,
  noMoreDepartures,
  fetchLater,
  fetchRequest,
  navigateToDepartures,
}: NextDepartureListFooterProps) {
  const leadsToPlanner = noMoreDepartures || departures.length >= homeRules.departuresOfFavourite;
  return (
    <Box minWidth={44} maxWidth={160} alignItems="center" paddingHorizontal={2}>
      {drawContent()}
    </Box>
  );

  function drawContent() {
    if (fetchRequest.type === 'loading') return <ColorSpinner width={30} />;
    if (fetchRequest.type === 'error') {
      return (
        <Text variant="xs" color="brightRed" accessibilityLiveRegion="polite">
          {text('error_fetch_later')}
        </Text>
      );
    }
    return (
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={text(leadsToPlanner ? 'navigate_to_search' : 'fetch_later')}
        feedback="dim"
        hitSlop={12}
        onPress={leadsToPlanner ? navigateToDepartures : fetchLater}
      >
        <Box flexDirection="row" alignItems="center" gap={1}>
          {leadsToPlanner ? (
            <Box flexShrink={1}>
              <Text variant="sm" fontWeight="bold" color="pine">
                {text('navigate_to_search')}
              </Text>
            </Box>
          ) : null}
          <ArrowRightFill24Icon color="primaryGreen" />
        </Box>
      </PressArea>
    );
  }
}
