import { useState } from 'react';
import { useLoginState } from '../../../core/session/loginState';
import { hasUnrefusedPayment } from '../../../travel/orders/keptOrders';

/**
 * Whether an open drawer shows the payment. Otherwise it shows the sign-in, for travellers who are signed out when it
 * opens or before anything is paid.
 */
export function usePaymentAfterLogin(isVisible: boolean, orderId: string): boolean {
  const [{ isLoggedIn }] = useLoginState();
  const [opening, setOpening] = useState({ isVisible, isPayment: isLoggedIn });
  const isSignedOut = isVisible && opening.isPayment && !isLoggedIn && !hasUnrefusedPayment(orderId);
  // Signing in doesn't switch the open drawer to the payment, because the order has to be made again first.
  if (opening.isVisible !== isVisible || isSignedOut) setOpening({ isVisible, isPayment: isLoggedIn });
  return opening.isPayment;
}
