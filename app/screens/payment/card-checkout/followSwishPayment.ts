import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getOrderStatus } from '../../../travel/orders/orderApi';
import { followPaymentElsewhere } from '../outcome/followPaymentElsewhere';

interface SwishPayment {
  orderId: string;
  onPaid: () => void;
  /** The order has expired or was deleted. */
  onEnded: () => void;
}

/**
 * Notices a payment that is made in the Swish app. It never gives up: Android may keep the network from an app behind another
 * one, and the payment's sheet has to stay for the way back. Gives what stops it.
 */
export function followSwishPayment({ orderId, ...listeners }: SwishPayment): () => void {
  remoteLogger.info(LogSource.PAYMENT_ADYEN, `Swish polling started for orderId: ${orderId}`);
  return followPaymentElsewhere({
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
