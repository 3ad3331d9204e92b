import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';
import { forgetTypedText, noteTypedText } from '../../../core/navigation/typedTexts';
import type { OrderToPay } from '../../../travel/orders/keptOrders';
import { useIsOrderFoundPaid } from '../../../travel/orders/useIsOrderFoundPaid';
import { usePaymentMethodsRefetch } from '../methods/paymentMethodsState';
import { createPayment } from '../outcome/createPayment';
import type { PaymentPhase } from '../outcome/createPaymentPhases';
import type { PaymentGateway } from '../outcome/PaymentGateway';

interface UsePaymentOptions<Details, Action, Result> {
  order: OrderToPay;
  gateway: PaymentGateway<Details, Action, Result>;
  isVisible: boolean;
  onPaid: () => void;
  /** Called when a payment attempt brought no money and the traveller can see that they may pay again. */
  onUnpaid?: (() => void) | undefined;
}

/** The payment of one order for as long as its drawer exists. */
export function usePayment<Details, Action, Result = never>({
  order,
  gateway,
  isVisible,
  onPaid,
  onUnpaid,
}: UsePaymentOptions<Details, Action, Result>) {
  const [phase, setPhase] = useState<PaymentPhase<Action>>({ name: 'choosing' });
  const refetchMethods = usePaymentMethodsRefetch();
  const latestOnPaid = useLatestValue(() => {
    refetchMethods(); // a card may have been stored for the next time
    onPaid();
  });
  const [payment] = useState(() =>
    createPayment({ order, gateway, onChange: setPhase, onPaid: () => latestOnPaid.current() }),
  );
  useEffect(() => payment.stop, [payment]);

  const isFoundPaid = useIsOrderFoundPaid(order.orderId);
  useEffect(() => {
    if (isVisible || isFoundPaid) payment.lookIntoEarlierPayment();
    if (isVisible) payment.checkAgain();
  }, [isVisible, isFoundPaid, payment]);

  const isUnpaid = isVisible && phase.name === 'choosing';
  const wasBegun = useRef(false);
  const tellUnpaid = useEffectEvent(() => onUnpaid?.());
  useEffect(() => {
    if (isUnpaid && wasBegun.current) tellUnpaid();
    wasBegun.current = phase.name !== 'choosing';
  }, [isUnpaid, phase.name]);

  const hasInternet = useHasInternet();
  useEffect(() => {
    if (hasInternet) payment.checkAgain();
  }, [hasInternet, payment]);
  useAppBecameActiveEffect(payment.checkAgain);

  // A payment on the bank's page or in another app counts as typed text, so that a deep link asks before it closes it.
  const isActing = phase.name === 'acting';
  useEffect(() => {
    if (!isActing) return;
    const page = {};
    noteTypedText(page, { screen: undefined, isInLayer: true });
    return () => forgetTypedText(page);
  }, [isActing]);

  return { phase, payment };
}
