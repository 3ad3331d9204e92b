import { claimPickupCode } from '../../../travel/trips/api/pickupCodeApi';
import { transferTicket } from '../../../travel/trips/api/ticketActionsApi';
import { isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';

/** By the id of an older ticket, or of a trip's order; printed ones hold blanks. */
export function moveById(id: string, isTrip: boolean): Promise<unknown> {
  const plainId = id.replace(/\s/g, '');
  return isTrip ? claimPickupCode(plainId) : transferTicket(plainId);
}

const getItemId = (item: TicketListItem): string =>
  'ticketId' in item ? item.ticketId : 'orderId' in item ? item.orderId : '';

export const moveToThisPhone = (item: TicketListItem): Promise<unknown> => moveById(getItemId(item), isTripType(item));
