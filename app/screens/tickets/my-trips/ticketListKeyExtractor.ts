import { isContractType, isTaxiTripType, isTicketType, isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';

function getId(item: TicketListItem): string {
  if (isTripType(item)) return item.orderId;
  if (isTicketType(item)) return item.ticketId;
  if (isTaxiTripType(item)) return item.tripId;
  return isContractType(item) ? item.id : item.type;
}

/** An order may hold several trips, so that its id alone names none of them. */
export const ticketListKeyExtractor = (item: TicketListItem, index: number): string => `${getId(item)} ${index}`;
