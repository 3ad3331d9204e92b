import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { appStore } from '../../../core/state/appStore';
import { keptOrdersAtom, type OrderToPay } from '../../../travel/orders/keptOrders';
import { createPayment, type PaymentPhase } from '../outcome/createPayment';
import type { WayOfPaying } from '../outcome/WayOfPaying';

interface UsePaymentOptions<Details, Action, Result> {
  order: OrderToPay;
  way: WayOfPaying<Details, Action, Result>;
  isVisible: boolean;
  onPaid: () => void;
}

/** The payment of one order for as long as its drawer exists. */
export function usePayment<Details, Action, Result = never>({
  order,
  way,
  isVisible,
  onPaid,
}: UsePaymentOptions<Details, Action, Result>) {
  const [phase, setPhase] = useState<PaymentPhase<Action>>({ name: 'choosing' });
  const latestOnPaid = useRef(onPaid);
  latestOnPaid.current = onPaid;
  const [payment] = useState(() =>
    createPayment({ order, way, onChange: setPhase, onPaid: () => latestOnPaid.current() }),
  );
  useEffect(() => payment.stop, [payment]);

  const isFoundPaid = useAtomValue(keptOrdersAtom, { store: appStore }).some(
    ({ orderId, isFoundPaid }) => orderId === order.orderId && isFoundPaid,
  );
  useEffect(() => {
    if (isVisible || isFoundPaid) payment.lookIntoEarlierPayment();
    if (isVisible) payment.checkAgain();
  }, [isVisible, isFoundPaid, payment]);

  const hasInternet = useHasInternet();
  useEffect(() => {
    if (hasInternet) payment.checkAgain();
  }, [hasInternet, payment]);
  useAppBecameActiveEffect(payment.checkAgain);

  return { phase, payment };
}
