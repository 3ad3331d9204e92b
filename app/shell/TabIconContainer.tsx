import { useIsLandscape } from '../components/layout/useOrientation';
import { TabNavigatorRoute } from '../core/navigation/routes/TabNavigatorRoute';
import { Box } from '../design-system/Box';
import { LARGEST_IN_BAR } from '../design-system/base/useTextGrowth';
import { HomeOutline24Icon, SearchOutline24Icon } from '../design-system/icons';
import { Text } from '../design-system/Text';
import { shellTexts } from './shellTexts';

export const getLabelForRoute = (route: TabNavigatorRoute): string =>
  shellTexts(route === TabNavigatorRoute.HOME_SCREEN_STACK ? 'home' : 'search_and_buy');

/** A tab's icon in a pill, with its label below or, in landscape, beside it. */
export function TabIconContainer({ route, focused }: { route: TabNavigatorRoute; focused: boolean }) {
  const isLandscape = useIsLandscape();
  const Icon = route === TabNavigatorRoute.HOME_SCREEN_STACK ? HomeOutline24Icon : SearchOutline24Icon;
  const color = focused ? 'darkTeal' : 'darkGrey';
  return (
    <Box
      flexDirection={isLandscape ? 'row' : 'column'}
      alignItems="center"
      justifyContent="center"
      gap={isLandscape ? 1 : 0.5}
    >
      <Box
        borderRadius="md"
        backgroundColor={focused ? 'seaMist' : 'white'}
        paddingHorizontal={3}
        paddingVertical={0.5}
      >
        <Icon color={color} />
      </Box>
      <Text variant="xs" color={color} numberOfLines={1} maxFontSizeMultiplier={LARGEST_IN_BAR}>
        {getLabelForRoute(route)}
      </Text>
    </Box>
  );
}
