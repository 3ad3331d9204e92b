import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getOrderStatus } from '../../../travel/orders/orderApi';
import { pollPaymentInOtherApp } from '../outcome/pollPaymentInOtherApp';

interface SwishPayment {
  orderId: string;
  onPaid: () => void;
  /** Called when the order has expired or was deleted. */
  onEnded: () => void;
}

/**
 * Polls an order that is being paid in the Swish app. Never gives up: Android may cut off a background app's network,
 * and the SDK's sheet must be open when the traveller returns. Returns a function that stops it.
 */
export function followSwishPayment({ orderId, ...listeners }: SwishPayment): () => void {
  remoteLogger.info(LogSource.PAYMENT_ADYEN, `Swish polling started for orderId: ${orderId}`);
  return pollPaymentInOtherApp({
    async askStatus() {
      const answer = await getOrderStatus(orderId);
      remoteLogger.info(LogSource.PAYMENT_ADYEN, 'Swish Payment status polling', answer);
      return answer.status;
    },
    onFailure(error, failuresBefore) {
      const data = { orderId, nrOfFailedAttempts: failuresBefore + 1, error };
      remoteLogger.error(LogSource.PAYMENT_ADYEN, 'Get order status failed', data);
    },
    ...listeners,
  });
}
