import { useState } from 'react';
import { useCanBuy } from '../../../core/session/loginState';
import { hasUnrefusedPayment } from '../../../travel/orders/keptOrders';

/**
 * Whether an open drawer shows the payment. Otherwise it shows the sign-in, for travellers who are signed out when it
 * opens or before anything is paid.
 */
export function usePaymentAfterLogin(isVisible: boolean, orderId: string): boolean {
  const canBuy = useCanBuy();
  const [opening, setOpening] = useState({ isVisible, isPayment: canBuy });
  const isSignedOut = isVisible && opening.isPayment && !canBuy && !hasUnrefusedPayment(orderId);
  // Signing in doesn't switch the open drawer to the payment, because the order has to be made again first.
  if (opening.isVisible !== isVisible || isSignedOut) setOpening({ isVisible, isPayment: canBuy });
  return opening.isPayment;
}
