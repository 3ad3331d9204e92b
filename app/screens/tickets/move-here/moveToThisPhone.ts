import { claimPickupCode } from '../../../travel/trips/api/pickupCodeApi';
import { transferTicket } from '../../../travel/trips/api/ticketActionsApi';
import { isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';

/** The id by which an item moves; printed ones hold blanks. */
function getItemId(item: TicketListItem): string {
  const id = 'ticketId' in item ? item.ticketId : 'orderId' in item ? item.orderId : '';
  return id.replace(/\s/g, '');
}

export const moveToThisPhone = (item: TicketListItem): Promise<unknown> =>
  isTripType(item) ? claimPickupCode(getItemId(item)) : transferTicket(getItemId(item));
