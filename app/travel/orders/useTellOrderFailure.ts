import { useCallback } from 'react';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { findOrderEnd } from './findOrderEnd';
import { isOrderFoundPaid, isOrderLeft, markOrderFoundPaid } from './keptOrders';
import { getRefusalTitle } from './RefusedChange';

interface OrderFailure {
  orderId: string;
  error: unknown;
  defaultText: string;
  onClose?: (() => void) | undefined;
  /** Called when the backend has ended the order and the traveller has been told. */
  onEnded: () => void;
}

/** Shows that a request about an order failed. If the order turns out to be paid, closing the message leads home. */
export function useTellOrderFailure(): (failure: OrderFailure) => void {
  const { showAlert } = useAlertState();
  return useCallback(
    ({ orderId, error, defaultText, onClose, onEnded }) => {
      if (isOrderFoundPaid(orderId)) return; // the traveller is being led to the ticket
      if (isOrderLeft(orderId)) return; // a last change fails because the order was just deleted; no need to tell
      const asked = findOrderEnd(orderId);
      showAlert({
        title: getRefusalTitle(error),
        defaultText,
        error,
        onClose: async () => {
          onClose?.();
          const end = await asked;
          if (isOrderLeft(orderId)) return;
          if (end === 'ended') onEnded();
          if (end === 'paid') markOrderFoundPaid(orderId);
        },
      });
    },
    [showAlert],
  );
}
