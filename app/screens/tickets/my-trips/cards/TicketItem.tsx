import { getTicketBackgroundColor } from '../../../../travel/trips/getTicketBackgroundColor';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isPeriodTicket } from '../../../../travel/trips/olderTicketRules';
import type { ListCardProps } from './ListCardProps';
import { PeriodTicket } from './PeriodTicket';
import { SingleTicketOld } from './SingleTicketOld';

/** The card of a ticket of the older kind; grey when it can't be used here and now. */
export function TicketItem({ style, ...props }: ListCardProps & { ticket: Ticket }) {
  const { ticket } = props;
  const card = { ...props, style: [style, { backgroundColor: getTicketBackgroundColor(ticket) }] };
  return isPeriodTicket(ticket) ? <PeriodTicket {...card} /> : <SingleTicketOld {...card} />;
}
