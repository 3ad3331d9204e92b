import { claimPickupCode } from '../api/pickupCodeApi';
import { transferTicket } from '../api/ticketActionsApi';
import { isTripType } from '../itemKinds';
import type { TicketListItem } from '../ticketListItem';

/** By the id of an older ticket, or of a trip's order; printed ones hold blanks. */
export function moveById(id: string, isTrip: boolean): Promise<unknown> {
  const plainId = id.replace(/\s/g, '');
  return isTrip ? claimPickupCode(plainId) : transferTicket(plainId);
}

const getItemId = (item: TicketListItem): string =>
  'ticketId' in item ? item.ticketId : 'orderId' in item ? item.orderId : '';

export const moveToThisPhone = (item: TicketListItem): Promise<unknown> => moveById(getItemId(item), isTripType(item));
