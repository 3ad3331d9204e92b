import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';
import { LARGEST_BESIDE_MENU, Menu } from '../../home/header/Menu';
import { NotificationBell } from '../../home/header/NotificationBell';
import { searchAndBuyTexts } from '../searchAndBuyTexts';
import { NorwegianRegionPrompt } from './NorwegianRegionPrompt';
import { SlidingRow } from './SlidingRow';
import { TravelPlannerFrontSearchFieldBackButton } from './TravelPlannerFrontSearchFieldBackButton';

/** While a place is searched for there is only the way back. */
export function Header() {
  const navigation = useNavigation();
  const { spacing } = useTheme();
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  return (
    <Box backgroundColor="seaMist" paddingTop={2}>
      <Box paddingHorizontal={3}>
        <SlidingRow isVisible={isSearchFieldExpanded}>
          <TravelPlannerFrontSearchFieldBackButton />
        </SlidingRow>
        <SlidingRow isVisible={!isSearchFieldExpanded}>
          <Box flexDirection="row" alignItems="center">
            <Text
              variant="lg"
              maxFontSizeMultiplier={LARGEST_BESIDE_MENU}
              fontWeight="bold"
              color="darkTeal"
              accessibilityRole="header"
              isScreenTitle
              keepsFocus
              flex={1}
            >
              {searchAndBuyTexts('where_do_you_want_to_travel')}
            </Text>
            <NotificationBell />
            <Menu
              origin="SearchAndBuyScreen"
              onPress={() => navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.MENU_SCREEN })}
            />
          </Box>
        </SlidingRow>
      </Box>
      {!isSearchFieldExpanded && (
        <TickerMessageForDestination destination="front" containerStyle={{ marginTop: spacing[2] }} />
      )}
      <NorwegianRegionPrompt />
    </Box>
  );
}
