import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { hasError, isVippsCallback, parseVippsUrlCallback } from '../../../core/vipps/vippsLinks';
import { vippsBridge } from '../../../platform/vippsBridge';
import { getOrder } from '../../../travel/orders/orderApi';
import { pollPaymentInOtherApp } from '../outcome/pollPaymentInOtherApp';
import { paymentTexts } from '../paymentTexts';

export interface VippsPayment {
  bookingId: string;
  url: string;
  onSuccess: () => void;
  /** `isCancelled` comes from a link, which any app can open. */
  onError: (message: string, isCancelled?: boolean) => void;
  /** The order can't be read any more, so only the return link can report the outcome. */
  onLostTouch?: (() => void) | undefined;
}

/** Opens Vipps and reports the outcome, from the return link or the order. Returns a function that stops it. */
export function followVippsPayment(payment: VippsPayment): () => void {
  const { bookingId, url, onError } = payment;
  const stopAsking = followOrder(payment);
  let isClosed = false;
  const stopFollowing = vippsBridge.followCallbacks((link) => handleCallback(payment, link));
  vippsBridge.initiatePayment(url).catch(() => {
    remoteLogger.info(LogSource.PAYMENT, 'Initiate native activity failed', { bookingId });
    if (!isClosed) onError(paymentTexts('payment_failed_message'));
  });
  return () => {
    isClosed = true;
    stopFollowing();
    stopAsking();
  };
}

function handleCallback({ bookingId, onSuccess, onError }: VippsPayment, link: string): void {
  if (!isVippsCallback(link)) {
    const error = "The provided URL isn't a valid Vipps-callback";
    remoteLogger.error(LogSource.PAYMENT, 'Vipps callback url parsing failed', { bookingId, error, url: link });
    onError(paymentTexts('payment_not_received'));
    return;
  }
  const result = parseVippsUrlCallback(link, bookingId);
  if (hasError(result)) {
    remoteLogger.info(LogSource.PAYMENT, 'Vipps callback with error', { bookingId, result, url: link });
    onError(result.message, result.isCancelled);
  } else onSuccess();
}

const followOrder = ({ bookingId, onSuccess, onError, onLostTouch }: VippsPayment) =>
  pollPaymentInOtherApp({
    async askStatus() {
      const { id, status } = await getOrder(bookingId);
      remoteLogger.info(LogSource.PAYMENT, 'Payment status polling', { bookingId: id, status });
      return status;
    },
    onFailure: (error, numberOfFailedRetryAttempts) =>
      remoteLogger.error(LogSource.PAYMENT, 'Get order failed', { bookingId, numberOfFailedRetryAttempts, error }),
    onPaid() {
      onSuccess();
      remoteLogger.info(LogSource.PAYMENT, 'Payment status polling success', { bookingId });
    },
    onEnded: () => onError(paymentTexts('payment_failed_message')),
    onLostTouch: () => onLostTouch?.(),
  });
