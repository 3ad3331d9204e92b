import { getValidTo } from '../../../travel/trips/activeListOrder';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';

/** Latest first. */
export const sortNonActiveList = (one: TicketListItem, other: TicketListItem): number =>
  getValidTo(other).valueOf() - getValidTo(one).valueOf();
