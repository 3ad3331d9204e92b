import { useTheme } from '../../../../design-system/OrbelProvider';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import {
  belongsToOtherDevice,
  isExpired,
  isPeriodTicket,
  isSingleTicket,
} from '../../../../travel/trips/olderTicketRules';
import type { CardProps } from './CardProps';
import { PeriodTicket } from './PeriodTicket';
import { SingleTicketOld } from './SingleTicketOld';

/** The card of a ticket of the older kind; grey when it can't be used here and now. */
export function TicketItem({ style, ...props }: CardProps & { ticket: Ticket }) {
  const { colors } = useTheme();
  const { ticket } = props;
  const isUsable = !isExpired(ticket) && !belongsToOtherDevice(ticket);
  const card = { ...props, style: [style, { backgroundColor: isUsable ? colors.white : colors.platinum }] };
  if (isSingleTicket(ticket)) return <SingleTicketOld {...card} />;
  return isPeriodTicket(ticket) ? <PeriodTicket {...card} /> : null;
}
