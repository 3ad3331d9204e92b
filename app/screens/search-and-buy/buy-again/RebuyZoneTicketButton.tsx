import { TicketZoneOutline24Icon } from '../../../design-system/icons';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import {
  type ExpressPurchaseZoneTicket,
  getZoneNames,
  useRemoveExpressPurchaseZoneTicket,
} from '../../../travel/recent-purchases/expressPurchaseZoneTickets';
import { orderZoneTicketAgain } from '../../../travel/recent-purchases/orderZoneTicketAgain';
import { DistributionSource } from '../../../travel/sale-systems/DistributionSource';
import { RepeatPurchaseType } from '../../repeat-purchase/RepeatPurchaseParams';
import { useOrderAgain } from '../../repeat-purchase/useOrderAgain';
import { expressPurchaseTexts as text } from '../expressPurchaseTexts';
import type { RebuyButtonProps } from './ExpressPurchaseContainer';
import { RebuyCard } from './RebuyCard';

/** A zone ticket of the last weeks. */
export function RebuyZoneTicketButton({ ticket, style }: RebuyButtonProps<ExpressPurchaseZoneTicket>) {
  const { removeExpressPurchaseZoneTicket } = useRemoveExpressPurchaseZoneTicket();
  const [from = '', to] = getZoneNames(ticket);
  const { isBusy, orderAgain } = useOrderAgain(() => orderZoneTicketAgain(ticket), {
    type: RepeatPurchaseType.ZONE_TICKET,
    saleSystem: DistributionSource.ENTUR,
    openedFrom: 'zone',
  });
  return (
    <RebuyCard
      style={style}
      icon={<TicketZoneOutline24Icon color="pine" />}
      title={to ? getFromAndToText({ from, to }) : from}
      description={`${text('starting_now')}. ${text('number_travellers')}: ${ticket.passengers.length}`}
      isBusy={isBusy}
      onPress={orderAgain}
      onRemove={() => removeExpressPurchaseZoneTicket(ticket.id)}
    />
  );
}
