import { AppState } from 'react-native';
import { getAppState } from '../../../core/lifecycle/appState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getOrderStatus } from '../../../travel/orders/orderApi';

const CHECK_INTERVAL = 2500;
const CHECK_AFTER_RETURN = 1000;
const MAX_FAILED_CHECKS = 4;

interface SwishPayment {
  orderId: string;
  onPaid: () => void;
  /** The order has expired or was deleted. */
  onEnded: () => void;
  /** The order can't be asked any more. */
  onLostTouch: () => void;
}

/**
 * Notices a payment that was made in the Swish app: asks the order from the traveller's return on. Only the newest return
 * counts. Gives what stops it.
 */
export function followSwishPayment({ orderId, onPaid, onEnded, onLostTouch }: SwishPayment): () => void {
  remoteLogger.info(LogSource.PAYMENT_ADYEN, `Swish polling started for orderId: ${orderId}`);
  let timer: ReturnType<typeof setTimeout> | undefined;
  let round = 0;
  let nrOfFailedAttempts = 0;
  let lastAppState = getAppState();

  const checkIn = (delay: number) => {
    clearTimeout(timer);
    round += 1;
    const own = round;
    timer = setTimeout(() => check(() => own === round), delay);
  };

  async function check(isCurrent: () => boolean): Promise<void> {
    try {
      const answer = await getOrderStatus(orderId);
      if (!isCurrent()) return;
      remoteLogger.info(LogSource.PAYMENT_ADYEN, 'Swish Payment status polling', answer);
      const { status } = answer;
      if (status === 'NEW' || status === 'INITIATED' || status === 'PAYMENT_IN_PROGRESS') checkIn(CHECK_INTERVAL);
      else if (status === 'PAID' || status === 'COMPLETED') onPaid();
      else if (status === 'DELETED' || status === 'EXPIRED') onEnded();
    } catch (error) {
      if (!isCurrent()) return;
      nrOfFailedAttempts += 1;
      const data = { orderId, nrOfFailedAttempts, error };
      remoteLogger.error(LogSource.PAYMENT_ADYEN, 'Get order status failed', data);
      if (nrOfFailedAttempts < MAX_FAILED_CHECKS) checkIn(CHECK_INTERVAL);
      else onLostTouch();
    }
  }

  const subscription = AppState.addEventListener('change', (state) => {
    const hasReturned = state === 'active' && (lastAppState === 'inactive' || lastAppState === 'background');
    lastAppState = state;
    if (hasReturned) checkIn(CHECK_AFTER_RETURN);
  });
  return () => {
    round += 1;
    clearTimeout(timer);
    subscription.remove();
  };
}
