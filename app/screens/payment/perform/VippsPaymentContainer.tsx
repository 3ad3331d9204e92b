/*
 * Starts `followVippsPayment` when mounted and shows a loader until the parent reacts to one of
 * its callbacks.
 */
import { useEffect, useEffectEvent } from 'react';
import { followVippsPayment, type VippsPayment } from './followVippsPayment';
import { Loading } from './Loading';

/** Waits while the traveller pays in the Vipps app. */
export function VippsPaymentContainer(payment: VippsPayment) {
  const { bookingId, url } = payment;
  // Effect events call the newest callbacks without being dependencies, so a parent that
  // re-renders with new functions doesn't restart the payment; only a new `bookingId` or `url`
  // does.
  const tellSuccess = useEffectEvent(payment.onSuccess);
  const tellError = useEffectEvent(payment.onError);
  const tellLostTouch = useEffectEvent(() => payment.onLostTouch?.());
  useEffect(
    () =>
      followVippsPayment({
        bookingId,
        url,
        onSuccess: () => tellSuccess(),
        onError: (message, isCancelled) => tellError(message, isCancelled),
        onLostTouch: () => tellLostTouch(),
      }),
    [bookingId, url],
  );
  return <Loading waitingForVipps />;
}
