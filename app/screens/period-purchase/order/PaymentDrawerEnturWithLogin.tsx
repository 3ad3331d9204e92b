import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import { PaymentDrawerEntur, type PaymentDrawerEnturProps } from '../../payment/drawer/PaymentDrawerEntur';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';

interface PaymentDrawerEnturWithLoginProps extends PaymentDrawerEnturProps {
  /** Somebody has signed in, and the sign-in is off the screen: time to open the payment, with a new order. */
  onLoginSuccess?: () => void;
}

/** The payment of an order, behind a sign-in for whoever is signed out when it opens. */
export function PaymentDrawerEnturWithLogin({ onLoginSuccess, ...payment }: PaymentDrawerEnturWithLoginProps) {
  const { isVisible, onClose, onModalShow } = payment;
  const navigation = useNavigation();
  const [{ isLoggedIn }] = useLoginState();
  const [opening, setOpening] = useState({ isVisible, isPayment: isLoggedIn });
  // A sign-in while it is open doesn't turn one into the other: the order has to be made anew first.
  if (opening.isVisible !== isVisible) setOpening({ isVisible, isPayment: isLoggedIn });

  const completeLogin = () => {
    onClose();
    // A new traveller comes here after the registration, when the drawer has long gone.
    if (!isVisible) onLoginSuccess?.();
  };
  return (
    <>
      <BottomLoginModal
        isVisible={isVisible && !opening.isPayment}
        onClose={onClose}
        onValueConfirmed={completeLogin}
        onModalShow={onModalShow}
        onModalHide={() => {
          if (isLoggedIn && navigation.isFocused()) onLoginSuccess?.();
        }}
      />
      <PaymentDrawerEntur {...payment} isVisible={isVisible && opening.isPayment} />
    </>
  );
}
