import moment from 'moment-timezone';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TicketPeriodOutline24Icon } from '../../../design-system/icons';
import { orderSeasonTicketAgain } from '../../../travel/period-products/orderSeasonTicketAgain';
import {
  type PurchasedSeasonTicket,
  useRemoveExpressPurchaseSeasonTicket,
} from '../../../travel/recent-purchases/purchasedSeasonTickets';
import { useRenewableTrips } from '../../../travel/trips/trips-state/renewableTrips';
import { RepeatPurchaseType } from '../../repeat-purchase/RepeatPurchaseParams';
import { useOrderAgain } from '../../repeat-purchase/useOrderAgain';
import type { RebuyButtonProps } from './ExpressPurchaseContainer';
import { RebuyCard } from './RebuyCard';

const events = createAnalyticsEvents('REBUY_SEASON_TICKET_BUTTON_PRESSED', 'REBUY_SEASON_TICKET_ITEM_DELETED');

/** A season ticket that has ended not long ago. */
export function RebuySeasonTicketButton({ ticket, style }: RebuyButtonProps<PurchasedSeasonTicket>) {
  const { orderId, saleSystem, title, description } = ticket;
  useRenewableTrips(); // starts to load the old ticket, which the next screen needs
  const { removeExpressPurchaseSeasonTicket } = useRemoveExpressPurchaseSeasonTicket();
  const { isBusy, orderAgain } = useOrderAgain(() => orderSeasonTicketAgain(orderId, moment(), saleSystem), {
    type: RepeatPurchaseType.SEASON_TICKET,
    enturOrderId: orderId,
    saleSystem,
    openedFrom: 'season',
  });
  return (
    <RebuyCard
      style={style}
      icon={<TicketPeriodOutline24Icon color="pine" />}
      title={title}
      description={description}
      isBusy={isBusy}
      onPress={() => {
        events.REBUY_SEASON_TICKET_BUTTON_PRESSED();
        orderAgain();
      }}
      onRemove={() => {
        removeExpressPurchaseSeasonTicket(orderId);
        events.REBUY_SEASON_TICKET_ITEM_DELETED();
      }}
    />
  );
}
