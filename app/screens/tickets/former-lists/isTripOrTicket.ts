import { isTicketType, isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';

/** The former lists have cards only for these items. */
export const isTripOrTicket = (item: TicketListItem): boolean => isTripType(item) || isTicketType(item);
