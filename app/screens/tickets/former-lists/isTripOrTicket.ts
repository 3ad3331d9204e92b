import { isTicketType, isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';

/** What the former lists have cards for. */
export const isTripOrTicket = (item: TicketListItem): boolean => isTripType(item) || isTicketType(item);
