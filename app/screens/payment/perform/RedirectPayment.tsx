import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ownGestures } from '../../../components/dialogs/ownGestures';
import { WebPage } from '../../../components/layout/WebPage';
import { ExecutingPayment } from '../drawer/ExecutingPayment';
import { paymentTexts } from '../drawer/paymentTexts';
import { handleMessageReceived } from './handleMessageReceived';
import { isWebAddress } from './isWebAddress';

interface RedirectPaymentProps {
  url: string;
  onSuccess: () => void;
  /** Cancelled is what the page says; the order may know better. */
  onError: (message: string, isCancelled?: boolean) => void;
}

/** Shows the payment's web page, which tells how it ended. */
export function RedirectPayment({ url, onSuccess, onError }: RedirectPaymentProps) {
  const [shown, setShown] = useState({ given: url, address: url });
  // A new address from the owner takes the place of one that the page has led to.
  if (url !== shown.given) setShown({ given: url, address: url });
  const isLoadable = isWebAddress(shown.address);
  const fail = (isCancelled?: boolean) => onError(paymentTexts('payment_failed_message'), isCancelled);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each address
  useEffect(() => {
    if (!isLoadable) fail();
  }, [isLoadable]);

  if (!isLoadable) return null;
  const handleMessage = (message: string) =>
    handleMessageReceived(
      message,
      onSuccess,
      () => fail(),
      () => fail(true),
      (address) => setShown({ given: url, address }),
    );
  return (
    <View style={{ flex: 1 }} {...ownGestures}>
      <WebPage
        url={shown.address}
        title={paymentTexts('payment')}
        onMessage={handleMessage}
        loadingView={<ExecutingPayment />}
      />
    </View>
  );
}
