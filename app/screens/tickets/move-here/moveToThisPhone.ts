import { claimPickupCode } from '../api/pickupCodeApi';
import { transferTicket } from '../api/ticketActionsApi';
import { isTripType } from '../model/itemKinds';
import type { TicketListItem } from '../model/ticketListItem';

/** The id by which an item moves; printed ones hold blanks. */
function getItemId(item: TicketListItem): string {
  const id = 'ticketId' in item ? item.ticketId : 'orderId' in item ? item.orderId : '';
  return id.replace(/\s/g, '');
}

export const moveToThisPhone = (item: TicketListItem): Promise<unknown> =>
  isTripType(item) ? claimPickupCode(getItemId(item)) : transferTicket(getItemId(item));
