import { atom } from 'jotai';
import moment from 'moment-timezone';
import type { FlexTicket } from './FlexTicket';

const MINUTES_TO_LIVE = 30;

/** Stands for a ticket that was just bought, until it is issued. */
export interface AwaitedFlexTicket {
  type: 'placeholder';
  timestamp: string;
  /** The order's id in the sales system. Without it no placeholder is shown, but the ticket is still waited for. */
  silverRailId?: string | undefined;
}

/** When the newest ticket was paid for that hasn't been issued yet. */
export const comingFlexTicketPaidAtAtom = atom<string | undefined>(undefined);

export const shouldRemovePlaceholder = (
  { timestamp, silverRailId }: AwaitedFlexTicket,
  activeTickets: FlexTicket[],
): boolean =>
  moment(timestamp).add(MINUTES_TO_LIVE, 'minutes').isBefore() ||
  activeTickets.some(({ saleSystemOrderId }) => saleSystemOrderId === silverRailId);
