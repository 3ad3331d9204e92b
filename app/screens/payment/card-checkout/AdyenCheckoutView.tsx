import { useState } from 'react';
import type { AdyenSdk } from '../../../platform/adyenTypes';
import { SimilarTripQuestion } from '../drawer/SimilarTripQuestion';
import type { SimilarTripWarning } from '../drawer/useSimilarTripWarning';
import { PayButton, type PayButtonProps } from './PayButton';

interface AdyenCheckoutViewProps extends Omit<PayButtonProps, 'isBusy' | 'onPress'> {
  sdk: AdyenSdk;
  warning: SimilarTripWarning;
  isPaymentLoading: boolean;
  isPaymentMethodsLoading: boolean;
  /** Called just before the SDK's sheet opens; false keeps it closed. */
  onStartPayment: () => boolean;
  /** Called when the traveller opens an earlier ticket instead of paying. */
  onLeave: () => void;
}

/** Must be rendered inside the SDK's checkout component, whose sheet it opens. */
export function AdyenCheckoutView({
  sdk,
  warning,
  isPaymentLoading,
  isPaymentMethodsLoading,
  onStartPayment,
  onLeave,
  ...button
}: AdyenCheckoutViewProps) {
  const { start } = sdk.useAdyenCheckout();
  const [isChecking, setIsChecking] = useState(false);

  const openSheet = () => {
    if (onStartPayment()) start('dropin');
  };
  const pay = async () => {
    setIsChecking(true);
    const mayGoOn = await warning.check();
    setIsChecking(false);
    if (mayGoOn) openSheet();
  };
  return (
    <>
      <PayButton {...button} isBusy={isPaymentLoading || isPaymentMethodsLoading || isChecking} onPress={pay} />
      <SimilarTripQuestion warning={warning} onContinuePurchase={openSheet} onClose={onLeave} />
    </>
  );
}
