import { useState } from 'react';
import { useLoginState } from '../../../core/session/loginState';
import { hasUnrefusedPayment } from '../../../travel/orders/keptOrders';

/** Whether an open drawer shows the payment. Else it is for the sign-in of whoever is signed out when it opens, or before anything is paid. */
export function usePaymentAfterLogin(isVisible: boolean, orderId: string): boolean {
  const [{ isLoggedIn }] = useLoginState();
  const [opening, setOpening] = useState({ isVisible, isPayment: isLoggedIn });
  const isSignedOut = isVisible && opening.isPayment && !isLoggedIn && !hasUnrefusedPayment(orderId);
  // A sign-in while it is open doesn't turn one into the other: the order has to be made anew first.
  if (opening.isVisible !== isVisible || isSignedOut) setOpening({ isVisible, isPayment: isLoggedIn });
  return opening.isPayment;
}
