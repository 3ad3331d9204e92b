import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { BoxProps } from '../../../design-system/Box';
import { TicketTimeColorIcon } from '../../../travel/period-products/TicketTileIcon';
import { seasonTicketPurchaseTimer, useTimer } from '../../period-purchase/order/purchaseDuration';
import { EntrancePressableCard } from '../entrances/EntrancePressableCard';
import { searchAndBuyTexts } from '../searchAndBuyTexts';

const analyticsEvents = createAnalyticsEvents('SB_SEASON_TICKET_BUTTON');

export function SeasonTicketButton(layout: Omit<BoxProps, 'children'>) {
  const navigation = useNavigation();
  const { startTimer } = useTimer(seasonTicketPurchaseTimer);
  const open = () => {
    navigation.navigate(MainAppRoute.OPERATOR_SELECTION);
    startTimer();
    analyticsEvents.SB_SEASON_TICKET_BUTTON();
  };
  return (
    <EntrancePressableCard
      icon={<TicketTimeColorIcon />}
      subtitle={searchAndBuyTexts('season_ticket_button_description')}
      trackingLabel="season-ticket"
      onPress={open}
      {...layout}
    >
      {searchAndBuyTexts('season_ticket_button_title')}
    </EntrancePressableCard>
  );
}
