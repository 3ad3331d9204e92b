import { useEffect, useRef } from 'react';
import { followVippsPayment, type VippsPayment } from './followVippsPayment';
import { Loading } from './Loading';

/** Waits while the traveller pays in the Vipps app. */
export function VippsPaymentContainer(payment: VippsPayment) {
  const latest = useRef(payment);
  latest.current = payment;
  const { bookingId, url } = payment;
  useEffect(
    () =>
      followVippsPayment({
        bookingId,
        url,
        onSuccess: () => latest.current.onSuccess(),
        onError: (message, isCancelled) => latest.current.onError(message, isCancelled),
        onLostTouch: () => latest.current.onLostTouch?.(),
      }),
    [bookingId, url],
  );
  return <Loading waitingForVipps />;
}
