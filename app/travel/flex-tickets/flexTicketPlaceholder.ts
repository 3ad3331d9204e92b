import { atom } from 'jotai';
import moment from 'moment-timezone';
import type { FlexTicket } from './FlexTicket';

const MINUTES_TO_LIVE = 30;

/** Stands for a ticket that was just bought, until it is issued. */
export interface AwaitedFlexTicket {
  type: 'placeholder';
  timestamp: string;
  /** The order's id in the sales system. Nothing is shown for a ticket without it, but it is waited for as long. */
  silverRailId?: string | undefined;
}

/** When the traveller has paid for the newest ticket that isn't there yet. */
export const comingFlexTicketPaidAtAtom = atom<string | undefined>(undefined);

export const shouldRemovePlaceholder = (
  { timestamp, silverRailId }: AwaitedFlexTicket,
  activeTickets: FlexTicket[],
): boolean =>
  moment(timestamp).add(MINUTES_TO_LIVE, 'minutes').isBefore() ||
  activeTickets.some(({ saleSystemOrderId }) => saleSystemOrderId === silverRailId);
