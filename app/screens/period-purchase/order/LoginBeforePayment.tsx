import type { ComponentProps } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';

interface LoginBeforePaymentProps
  extends Pick<ComponentProps<typeof BottomLoginModal>, 'isVisible' | 'onClose' | 'onModalShow'> {
  /** Somebody has signed in, and the sign-in is off the screen: time to open the payment, with a new order. */
  onLoginSuccess: (() => void) | undefined;
}

/** Asks whoever is signed out to sign in. The purchase goes on by itself then. */
export function LoginBeforePayment({ onLoginSuccess, ...login }: LoginBeforePaymentProps) {
  const { isVisible, onClose } = login;
  const navigation = useNavigation();
  const [{ isLoggedIn }] = useLoginState();
  const completeLogin = () => {
    onClose();
    // A new traveller comes here after the registration, when the drawer has long gone.
    if (!isVisible) onLoginSuccess?.();
  };
  return (
    <BottomLoginModal
      {...login}
      onValueConfirmed={completeLogin}
      onModalHide={() => {
        if (isLoggedIn && navigation.isFocused()) onLoginSuccess?.();
      }}
    />
  );
}
