import { useCallback, useState } from 'react';
import type { TicketListItem } from '../ticketListItem';

/** Where the move of a ticket from another phone to this one stands. */
export interface TransferTicketState {
  state: 'closed' | 'open' | 'loading' | 'success' | 'error';
  /** What moves, or has just moved. */
  ticket?: TicketListItem | undefined;
  /** Why it failed, or seems to have. */
  message?: string;
  /** Whether nobody knows yet how it ended. */
  isUnclear?: boolean;
}

/** For the screen that shows the dialog; its cards open it. */
export function useTransferTicket() {
  const [transferTicket, updateTransferModal] = useState<TransferTicketState>({ state: 'closed' });
  const onTransferTicket = useCallback((ticket: TicketListItem) => updateTransferModal({ state: 'open', ticket }), []);
  return { transferTicket, updateTransferModal, onTransferTicket };
}
