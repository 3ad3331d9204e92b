import { isContractType, isTaxiTripType, isTicketType, isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';

function getId(item: TicketListItem): string {
  if (isTripType(item)) return item.orderId;
  if (isTicketType(item)) return item.ticketId;
  if (isTaxiTripType(item)) return item.tripId;
  return isContractType(item) ? item.id : item.type;
}

/** Includes the index, because several trips can share one order id. */
export const ticketListKeyExtractor = (item: TicketListItem, index: number): string => `${getId(item)} ${index}`;
