import { getValidTo } from './activeListOrder';
import type { TicketListItem } from './ticketListItem';

/** The latest first. */
export const sortNonActiveList = (one: TicketListItem, other: TicketListItem): number =>
  getValidTo(other).valueOf() - getValidTo(one).valueOf();
