import { useState } from 'react';
import { useLoginState } from '../../../core/session/loginState';
import { hasOpenPayment } from '../../../travel/orders/keptOrders';
import { PaymentDrawerEntur, type PaymentDrawerEnturProps } from '../../payment/drawer/PaymentDrawerEntur';
import { LoginBeforePayment } from './LoginBeforePayment';

/** The payment of an order, behind a sign-in for whoever is signed out when it opens, or before anything is paid. */
export function PaymentDrawerEnturWithLogin({ onLoginSuccess, ...payment }: PaymentDrawerEnturProps) {
  const { isVisible, bookingId } = payment;
  const [{ isLoggedIn }] = useLoginState();
  const [opening, setOpening] = useState({ isVisible, isPayment: isLoggedIn });
  const isSignedOut = isVisible && opening.isPayment && !isLoggedIn && !hasOpenPayment(bookingId);
  // A sign-in while it is open doesn't turn one into the other: the order has to be made anew first.
  if (opening.isVisible !== isVisible || isSignedOut) setOpening({ isVisible, isPayment: isLoggedIn });

  return (
    <>
      <LoginBeforePayment
        isVisible={isVisible && !opening.isPayment}
        onClose={payment.onClose}
        onModalShow={payment.onModalShow}
        onLoginSuccess={onLoginSuccess}
      />
      <PaymentDrawerEntur
        {...payment}
        isVisible={isVisible && opening.isPayment}
        onModalHide={() => {
          if (!isVisible) payment.onModalHide?.();
        }}
      />
    </>
  );
}
