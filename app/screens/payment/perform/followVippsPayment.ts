import { AppState } from 'react-native';
import { getAppState } from '../../../core/lifecycle/appState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { hasError, isVippsCallback, parseVippsUrlCallback } from '../../../core/vipps/vippsLinks';
import { vippsBridge } from '../../../platform/vippsBridge';
import { getOrder } from '../../../travel/orders/orderApi';
import { paymentTexts } from '../paymentTexts';

const CHECK_INTERVAL = 2500;
const CHECK_AFTER_RETURN = 1000;
const MAX_FAILED_CHECKS = 4;

export interface VippsPayment {
  bookingId: string;
  url: string;
  onSuccess: () => void;
  /** Cancelled is what a link says, and any app can open one. */
  onError: (message: string, isCancelled?: boolean) => void;
  /** The order can't be asked any more; only the return link may still come. */
  onLostTouch?: (() => void) | undefined;
}

/** Opens Vipps and reports the outcome, by the return link and by the order's status. Gives what stops it. */
export function followVippsPayment(payment: VippsPayment): () => void {
  const { bookingId, url, onError } = payment;
  const polling = pollStatus(payment);
  let isClosed = false;
  const stopFollowing = vippsBridge.followCallbacks((link) => handleCallback(payment, link));
  vippsBridge.initiatePayment(url).catch(() => {
    remoteLogger.info(LogSource.PAYMENT, 'Initiate native activity failed', { bookingId });
    if (!isClosed) onError(paymentTexts('payment_failed_message'));
  });
  return () => {
    isClosed = true;
    stopFollowing();
    polling.stop();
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

function pollStatus({ bookingId, onSuccess, onError, onLostTouch }: VippsPayment) {
  const timers = new Set<ReturnType<typeof setTimeout>>();
  let isStopped = false;
  let failedChecks = 0;
  let lastAppState = getAppState();

  const checkIn = (delay: number) => void timers.add(setTimeout(check, delay));
  const stop = () => {
    isStopped = true;
    timers.forEach(clearTimeout);
    subscription.remove();
  };

  async function check(): Promise<void> {
    try {
      const { id, status } = await getOrder(bookingId);
      if (isStopped) return;
      remoteLogger.info(LogSource.PAYMENT, 'Payment status polling', { bookingId: id, status });
      if (status === 'NEW' || status === 'INITIATED' || status === 'PAYMENT_IN_PROGRESS')
        return checkIn(CHECK_INTERVAL);
      stop();
      if (status === 'PAID' || status === 'COMPLETED') {
        onSuccess();
        remoteLogger.info(LogSource.PAYMENT, 'Payment status polling success', { bookingId: id });
      } else if (status === 'DELETED' || status === 'EXPIRED') onError(paymentTexts('payment_failed_message'));
      else onLostTouch?.();
    } catch (error) {
      if (isStopped) return;
      const data = { bookingId, numberOfFailedRetryAttempts: failedChecks, error };
      remoteLogger.error(LogSource.PAYMENT, 'Get order failed', data);
      failedChecks += 1;
      if (failedChecks < MAX_FAILED_CHECKS) checkIn(CHECK_INTERVAL);
      else onLostTouch?.();
    }
  }

  const subscription = AppState.addEventListener('change', (state) => {
    const hasReturned = state === 'active' && (lastAppState === 'inactive' || lastAppState === 'background');
    lastAppState = state;
    if (hasReturned) checkIn(CHECK_AFTER_RETURN);
  });
  checkIn(CHECK_INTERVAL);
  return { stop };
}
