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
  /** The backend has given the order up, and the traveller knows it. */
  onEnded: () => void;
}

/** Tells that a call of an order has failed. Closing that leads home when a payment of it has gone through after all. */
export function useTellOrderFailure(): (failure: OrderFailure) => void {
  const { showAlert } = useAlertState();
  return useCallback(
    ({ orderId, error, defaultText, onClose, onEnded }) => {
      if (isOrderFoundPaid(orderId)) return; // its ticket is there already
      if (isOrderLeft(orderId)) return; // while its screens slide away, a last change fails because of that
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
