import { LadderfareOutline24Icon, TicketOutline24Icon } from '../../../design-system/icons';
import {
  type RebuySingleTicket,
  useRemoveRebuySingleTicketItem,
} from '../../../travel/recent-purchases/rebuySingleTickets';
import { expressPurchaseTexts as text } from '../entrances/expressPurchaseTexts';
import type { RebuyButtonProps } from './ExpressPurchaseContainer';
import { RebuyCard } from './RebuyCard';
import { useFindNextDeparture } from './useFindNextDeparture';

/** A journey that the traveller makes again and again. */
export function RebuySingleTicketButton({ ticket, style }: RebuyButtonProps<RebuySingleTicket>) {
  const { removeRebuySingleTicketItem } = useRemoveRebuySingleTicketItem();
  const findNextDeparture = useFindNextDeparture();
  const { from, to, wasLadderfarePurchase, id } = ticket;
  const Icon = wasLadderfarePurchase ? LadderfareOutline24Icon : TicketOutline24Icon;
  return (
    <RebuyCard
      style={style}
      icon={<Icon color="pine" />}
      title={`${from.userQuery.searchTerm} – ${to.userQuery.searchTerm}`}
      description={text('next_departure')}
      isBusy={false}
      onPress={() => findNextDeparture(ticket)}
      onRemove={() => removeRebuySingleTicketItem(id)}
    />
  );
}
