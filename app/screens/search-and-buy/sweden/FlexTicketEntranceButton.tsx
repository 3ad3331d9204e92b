import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { FlexTicketStackRoute } from '../../../core/navigation/routes/FlexTicketStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { BoxProps } from '../../../design-system/Box';
import { FlexTicketColorIcon } from '../../flex-tickets/card/FlexTicketColorIcon';
import { EntrancePressableCard } from '../entrances/EntrancePressableCard';
import { searchAndBuyTexts } from '../searchAndBuyTexts';

const analyticsEvents = createAnalyticsEvents('SB_FLEX_TICKET_BUTTON');

export function FlexTicketEntranceButton(layout: Omit<BoxProps, 'children'>) {
  const navigation = useNavigation();
  const open = () => {
    navigation.navigate(MainAppRoute.FLEX_TICKET_STACK, { screen: FlexTicketStackRoute.SEARCH_SCREEN });
    analyticsEvents.SB_FLEX_TICKET_BUTTON();
  };
  return (
    <EntrancePressableCard
      icon={<FlexTicketColorIcon size={45} variant="md" />}
      subtitle={searchAndBuyTexts('flex_ticket_button_description')}
      trackingLabel="flex-ticket"
      onPress={open}
      {...layout}
    >
      {searchAndBuyTexts('flex_ticket_button_title')}
    </EntrancePressableCard>
  );
}
