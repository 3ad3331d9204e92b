import moment from 'moment-timezone';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import type { FlexTicket } from './FlexTicket';

const MINUTES_TO_LIVE = 30;

export interface FlexTicketPlaceholder {
  type: 'placeholder';
  timestamp: string;
  /** The order's id in the sales system. Nothing is shown for a ticket without it, but it is waited for as long. */
  silverRailId: string | undefined;
  /** Who has bought it. */
  userId: string | null;
}

/** Stands for a ticket that was just bought, until it is issued. In memory only. */
export const lastPurchasedFlexTicketPlaceholder = createAtom<FlexTicketPlaceholder | null>({
  key: GlobalStateKeys.LastPurchasedFlexTicketPlaceholder,
  default: null,
});

export const createFlexTicketPlaceholder = (silverRailId: string | undefined): FlexTicketPlaceholder => ({
  type: 'placeholder',
  timestamp: new Date().toISOString(),
  silverRailId,
  userId: appStore.get(userIdAtom),
});

export const shouldRemovePlaceholder = (
  { timestamp, silverRailId }: FlexTicketPlaceholder,
  activeTickets: FlexTicket[],
): boolean =>
  moment(timestamp).add(MINUTES_TO_LIVE, 'minutes').isBefore() ||
  activeTickets.some(({ saleSystemOrderId }) => saleSystemOrderId === silverRailId);
