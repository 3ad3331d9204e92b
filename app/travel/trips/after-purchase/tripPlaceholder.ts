import moment from 'moment-timezone';
import { isContractType, isTaxiTripType, isTripPlaceholder } from '../itemKinds';
import type { TicketListItem, TripPlaceholder } from '../ticketListItem';

const MINUTES_TO_LIVE = 30;

export const isPlaceholderTooOld = ({ timestamp }: Pick<TripPlaceholder, 'timestamp'>): boolean =>
  moment(timestamp).add(MINUTES_TO_LIVE, 'minutes').isBefore(moment());

/** Whether an item is the ticket for which the placeholder stands. */
export function isPlaceholderForTrip(item: TicketListItem, { dinteroOrderId, enturId }: TripPlaceholder): boolean {
  if (isTripPlaceholder(item) || isTaxiTripType(item)) return false;
  if (isContractType(item)) return item.id === dinteroOrderId || (Boolean(enturId) && item.enturId === enturId);
  return item.orderId === dinteroOrderId || (Boolean(enturId) && item.orderId === enturId);
}

export const shouldRemovePlaceholder = (placeholder: TripPlaceholder | null, activeItems: TicketListItem[]): boolean =>
  placeholder !== null &&
  (isPlaceholderTooOld(placeholder) || activeItems.some((item) => isPlaceholderForTrip(item, placeholder)));
