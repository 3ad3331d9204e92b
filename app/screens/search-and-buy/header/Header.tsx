import { Column } from '../../../components/layout/Column';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';
import { TabTitle } from '../../home/header/TabTitle';
import { searchAndBuyTexts } from '../searchAndBuyTexts';
import { NorwegianRegionPrompt } from './NorwegianRegionPrompt';
import { SlidingRow } from './SlidingRow';
import { TravelPlannerFrontSearchFieldBackButton } from './TravelPlannerFrontSearchFieldBackButton';

/** While the traveller searches for a place, only the back button is shown. */
export function Header() {
  const { spacing } = useTheme();
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  return (
    <Box backgroundColor="seaMist" paddingTop={useIsLandscape() ? 1 : 2}>
      <Box paddingHorizontal={3}>
        <SlidingRow isVisible={isSearchFieldExpanded}>
          <TravelPlannerFrontSearchFieldBackButton />
        </SlidingRow>
        <SlidingRow isVisible={!isSearchFieldExpanded}>
          <TabTitle origin="SearchAndBuyScreen">{searchAndBuyTexts('where_do_you_want_to_travel')}</TabTitle>
        </SlidingRow>
      </Box>
      {!isSearchFieldExpanded && (
        <Column>
          <TickerMessageForDestination destination="front" containerStyle={{ marginTop: spacing[2] }} />
        </Column>
      )}
      <NorwegianRegionPrompt />
    </Box>
  );
}
