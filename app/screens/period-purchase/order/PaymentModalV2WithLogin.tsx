import type { ComponentProps } from 'react';
import { PaymentModalV2 } from '../../payment/card-checkout/PaymentModalV2';
import { LoginBeforePayment } from './LoginBeforePayment';
import { usePaymentAfterLogin } from './usePaymentAfterLogin';

type PaymentModalV2WithLoginProps = ComponentProps<typeof PaymentModalV2> &
  Pick<ComponentProps<typeof LoginBeforePayment>, 'onLoginSuccess'>;

/** The payment of an order by card or Swish. Travellers who are signed out have to sign in first. */
export function PaymentModalV2WithLogin({ onLoginSuccess, ...payment }: PaymentModalV2WithLoginProps) {
  const { isVisible, orderId, onClose, onModalShow } = payment;
  const isPayment = usePaymentAfterLogin(isVisible, orderId);
  return (
    <>
      <LoginBeforePayment
        isVisible={isVisible && !isPayment}
        onClose={onClose}
        {...(onModalShow && { onModalShow })}
        onLoginSuccess={onLoginSuccess}
      />
      <PaymentModalV2 {...payment} isVisible={isVisible && isPayment} />
    </>
  );
}
