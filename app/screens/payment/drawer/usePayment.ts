import { useEffect, useRef, useState } from 'react';
import { useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { createPayment, type PaymentPhase } from '../outcome/createPayment';

interface UsePaymentOptions {
  orderId: string;
  isVisible: boolean;
  onPaid: () => void;
}

/** The payment of one order for as long as its drawer exists. */
export function usePayment({ orderId, isVisible, onPaid }: UsePaymentOptions) {
  const [phase, setPhase] = useState<PaymentPhase>({ name: 'choosing' });
  const latestOnPaid = useRef(onPaid);
  latestOnPaid.current = onPaid;
  const [payment] = useState(() =>
    createPayment({ orderId, onChange: setPhase, onPaid: () => latestOnPaid.current() }),
  );
  useEffect(() => payment.stop, [payment]);

  useEffect(() => {
    if (isVisible) payment.lookIntoEarlierPayment();
  }, [isVisible, payment]);

  const hasInternet = useHasInternet();
  useEffect(() => {
    if (hasInternet) payment.checkAgain();
  }, [hasInternet, payment]);
  useAppBecameActiveEffect(payment.checkAgain);

  return { phase, payment };
}
