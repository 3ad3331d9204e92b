import { TickerMessageForDestination } from '../../components/TickerMessageForDestination';
import { useBackHandler } from '../../core/navigation/backHandling';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { BackButton } from '../../design-system/BackButton';
import { Box } from '../../design-system/Box';
import { IconButton } from '../../design-system/IconButton';
import { HamburgerFill24Icon } from '../../design-system/icons';
import { SafeAreaBox } from '../../design-system/SafeAreaBox';
import { Text } from '../../design-system/Text';
import { menuTexts } from '../menu/menuTexts';
import { useTravelPlannerFrontSearchField } from '../travel-planner';
import { searchAndBuyTexts } from './searchAndBuyTexts';

/** While a place is searched for there is only the way back. */
export function Header() {
  const navigation = useNavigation();
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  return (
    <SafeAreaBox safeEdges={['top']} backgroundColor="seaMist" paddingTop={2} paddingHorizontal={3}>
      {isSearchFieldExpanded ? (
        <TravelPlannerFrontSearchFieldBackButton />
      ) : (
        <>
          <Box flexDirection="row" alignItems="center">
            <Text variant="lg" fontWeight="bold" accessibilityRole="header" flex={1}>
              {searchAndBuyTexts('where_do_you_want_to_travel')}
            </Text>
            <IconButton
              variant="ghost"
              size="sm"
              icon={<HamburgerFill24Icon />}
              accessibilityLabel={menuTexts('menu')}
              onPress={() => navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.MENU_SCREEN })}
            />
          </Box>
          <TickerMessageForDestination destination="front" />
        </>
      )}
    </SafeAreaBox>
  );
}

/** Closes the search, as the phone's back button does. */
function TravelPlannerFrontSearchFieldBackButton() {
  const { isSearchFieldExpanded, resetSearchField } = useTravelPlannerFrontSearchField();
  const close = () => {
    if (isSearchFieldExpanded) resetSearchField();
    return isSearchFieldExpanded;
  };
  useBackHandler(close);
  return (
    <Box alignItems="flex-start">
      <BackButton size="sm" onPress={close} />
    </Box>
  );
}
