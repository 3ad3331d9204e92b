import { getTicketBackgroundColor } from '../../../../travel/trips/getTicketBackgroundColor';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isPeriodTicket } from '../../../../travel/trips/olderTicketRules';
import type { ListCardProps } from './ListCardProps';
import { PeriodTicket } from './PeriodTicket';
import { SingleTicketOld } from './SingleTicketOld';

/** The card of an older ticket; grey when the ticket can't be used on this phone now. */
export function TicketItem({ style, ...props }: ListCardProps & { ticket: Ticket }) {
  const { ticket } = props;
  const card = { ...props, style: [style, { backgroundColor: getTicketBackgroundColor(ticket) }] };
  return isPeriodTicket(ticket) ? <PeriodTicket {...card} /> : <SingleTicketOld {...card} />;
}
