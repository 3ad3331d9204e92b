import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { SeasonTicketTrainSwedenStackRoute } from '../../../core/navigation/routes/SeasonTicketTrainSwedenStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isSuccess } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import type { BoxProps } from '../../../design-system/Box';
import { SeasonTicketOperatorInBooking } from '../../../travel/operators/SeasonTicketOperator';
import { getOperatorsSweden } from '../../../travel/period-products/seasonTicketApi';
import { TicketTimeColorIcon } from '../../../travel/period-products/TicketTileIcon';
import { EntrancePressableCard } from '../entrances/EntrancePressableCard';
import { searchAndBuyTexts } from '../searchAndBuyTexts';

const analyticsEvents = createAnalyticsEvents('SB_SEASON_TICKET_SWEDEN_BUTTON');

/** Enabled as soon as it is known that season tickets are on sale. */
export function SeasonTicketButtonSweden(layout: Omit<BoxProps, 'children'>) {
  const navigation = useNavigation();
  const [request] = useScreenData(getOperatorsSweden);
  const isOnSale =
    isSuccess(request) && request.body.operators.some(({ id }) => id === SeasonTicketOperatorInBooking.TRAIN_SWEDEN);
  const open = () => {
    navigation.navigate(MainAppRoute.SEASON_TICKET_TRAIN_SWEDEN_STACK, {
      screen: SeasonTicketTrainSwedenStackRoute.SEARCH_SCREEN,
    });
    analyticsEvents.SB_SEASON_TICKET_SWEDEN_BUTTON();
  };
  return (
    <EntrancePressableCard
      icon={<TicketTimeColorIcon />}
      subtitle={searchAndBuyTexts('season_ticket_button_sweden_description')}
      trackingLabel="season-ticket-sweden"
      isDisabled={!isOnSale}
      onPress={open}
      {...layout}
    >
      {searchAndBuyTexts('season_ticket_button_title')}
    </EntrancePressableCard>
  );
}
