import type { ComponentProps } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useCanBuy } from '../../../core/session/loginState';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';

interface LoginBeforePaymentProps
  extends Pick<ComponentProps<typeof BottomLoginModal>, 'isVisible' | 'onClose' | 'onModalShow'> {
  /** Called when the traveller has signed in and the drawer has closed. Then a new order can be made and paid. */
  onLoginSuccess: (() => void) | undefined;
}

/** Asks the traveller to sign in. After that, the purchase continues by itself. */
export function LoginBeforePayment({ onLoginSuccess, ...login }: LoginBeforePaymentProps) {
  const { isVisible, onClose } = login;
  const navigation = useNavigation();
  const canBuy = useCanBuy();
  const completeLogin = () => {
    onClose();
    // After a registration, the drawer is already closed, so `onModalHide` won't be called.
    if (!isVisible) onLoginSuccess?.();
  };
  return (
    <BottomLoginModal
      {...login}
      onValueConfirmed={completeLogin}
      onModalHide={() => {
        if (canBuy && navigation.isFocused()) onLoginSuccess?.();
      }}
    />
  );
}
