import type { ComponentProps } from 'react';
import { Column } from '../../../components/layout/Column';
import { contentWidth } from '../../../components/layout/contentWidth';
import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { IconButton } from '../../../design-system/IconButton';
import { HamburgerFill18Icon } from '../../../design-system/icons';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';
import { homeHeaderTexts } from '../../home/header/homeHeaderTexts';
import { NotificationBell } from '../../home/header/NotificationBell';
import { TravelPlannerFrontSearchField } from '../TravelPlannerFrontSearchField';
import { TravelPlannerFrontSearchFieldBackButton } from './TravelPlannerFrontSearchFieldBackButton';

/** In dp. The height of the search field, which grows with the text size, and the space above and below it. */
const [FIELD, ROOM] = [60, 12];

const SIDE = {
  flex: 1,
  minWidth: 84,
  backgroundColor: 'seaMist',
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** A notice and, in one row below it, the back button, the search field and the menu. */
export function HeaderLandscape(props: ComponentProps<typeof TravelPlannerFrontSearchField>) {
  const navigation = useNavigation();
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  const height = FIELD * useTextGrowth() + ROOM;
  return (
    <Box flexGrow={isSearchFieldExpanded ? 1 : 0} flexShrink={1}>
      <Box backgroundColor="seaMist" paddingTop={2}>
        <Column>{!isSearchFieldExpanded && <TickerMessageForDestination destination="front" />}</Column>
      </Box>
      <Box flexDirection="row" flexGrow={1} flexShrink={1}>
        <Box {...SIDE} height={height}>
          {isSearchFieldExpanded && <TravelPlannerFrontSearchFieldBackButton />}
        </Box>
        {/* As wide as the notice above it and the content below. */}
        <Box flexShrink={1} width={contentWidth.maxWidth}>
          <TravelPlannerFrontSearchField {...props} />
        </Box>
        <Box {...SIDE} height={height} flexDirection="row">
          {!isSearchFieldExpanded && (
            <>
              <NotificationBell />
              <IconButton
                variant="ghost"
                size="sm"
                icon={<HamburgerFill18Icon />}
                hitSlop={12}
                accessibilityLabel={homeHeaderTexts('menu')}
                onPress={() => navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.MENU_SCREEN })}
              />
            </>
          )}
        </Box>
      </Box>
    </Box>
  );
}
