import { useCallback, useState } from 'react';
import type { TicketListItem } from '../ticketListItem';

/** The progress of moving a ticket to this phone. */
export interface TransferTicketState {
  state: 'closed' | 'open' | 'loading' | 'success' | 'error';
  /** Also set after the move has ended. */
  ticket?: TicketListItem | undefined;
  /** Why the move failed, or may have failed. */
  message?: string;
  /** Whether the result isn't known yet. */
  isUnclear?: boolean;
}

/** The state of the dialog, for the screen that shows it. */
export function useTransferTicket() {
  const [transferTicket, updateTransferModal] = useState<TransferTicketState>({ state: 'closed' });
  const onTransferTicket = useCallback((ticket: TicketListItem) => updateTransferModal({ state: 'open', ticket }), []);
  return { transferTicket, updateTransferModal, onTransferTicket };
}
