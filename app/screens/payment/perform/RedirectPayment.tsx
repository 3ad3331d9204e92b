import { View } from 'react-native';
import { ExecutingPayment } from '../drawer/ExecutingPayment';
import { paymentTexts } from '../paymentTexts';
import { PaymentPage } from './PaymentPage';

interface RedirectPaymentProps {
  url: string;
  onSuccess: () => void;
  /** `isCancelled` is what the page says. The order may know better. */
  onError: (message: string, isCancelled?: boolean) => void;
}

/** In a very low window the drawer scrolls, and would leave the page no height at all. */
const LEAST_HEIGHT = 180;

/** Shows the payment's web page, which tells how it ended. */
export const RedirectPayment = ({ url, onSuccess, onError }: RedirectPaymentProps) => (
  <View style={{ flex: 1, minHeight: LEAST_HEIGHT }}>
    <PaymentPage
      url={url}
      title={paymentTexts('payment')}
      loadingView={<ExecutingPayment />}
      onSuccess={onSuccess}
      onFailure={() => onError(paymentTexts('payment_not_received'))}
      onCancel={() => onError(paymentTexts('payment_failed_message'), true)}
    />
  </View>
);
