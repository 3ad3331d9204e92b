import { PaymentDrawerEntur, type PaymentDrawerEnturProps } from '../../payment/drawer/PaymentDrawerEntur';
import { LoginBeforePayment } from './LoginBeforePayment';
import { usePaymentAfterLogin } from './usePaymentAfterLogin';

/** The payment of an order. Travellers who are signed out have to sign in first. */
export function PaymentDrawerEnturWithLogin({ onLoginSuccess, ...payment }: PaymentDrawerEnturProps) {
  const { isVisible, bookingId } = payment;
  const isPayment = usePaymentAfterLogin(isVisible, bookingId);
  return (
    <>
      <LoginBeforePayment
        isVisible={isVisible && !isPayment}
        onClose={payment.onClose}
        onModalShow={payment.onModalShow}
        onLoginSuccess={onLoginSuccess}
      />
      <PaymentDrawerEntur
        {...payment}
        isVisible={isVisible && isPayment}
        onModalHide={() => {
          if (!isVisible) payment.onModalHide?.();
        }}
      />
    </>
  );
}
