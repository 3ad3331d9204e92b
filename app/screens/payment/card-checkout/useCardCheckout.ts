import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';
import { getBodyOfReloadableRequest } from '../../../core/remoteData/FetchRequestState';
import { useRetry } from '../../../core/remoteData/failedReads';
import { useReloadableFetchRequest } from '../../../core/remoteData/useFetchRequest';
import { adyenSdk } from '../../../platform/adyenSdk';
import type { AdyenError } from '../../../platform/adyenTypes';
import { systemWindows } from '../../../platform/systemWindows';
import type { OrderToPay } from '../../../travel/orders/keptOrders';
import type { AdyenPaymentAction } from '../api/adyenRecords';
import { getPaymentMethodsAdyen } from '../api/paymentApi';
import { usePayment } from '../drawer/usePayment';
import { useSimilarTripWarning } from '../drawer/useSimilarTripWarning';
import type { PaymentPhase } from '../outcome/createPaymentPhases';
import { adyenPayment } from './adyenPayment';
import { paymentModalTexts } from './paymentModalTexts';
import { useSwishPayment } from './useSwishPayment';

interface CardCheckoutOptions {
  order: OrderToPay;
  amount: CurrencyAmountWithoutTax;
  isVisible: boolean;
  onPaid: () => void;
  onUnpaid?: (() => void) | undefined;
}

/** Whether the SDK's sheet covers the app: from the choice of a method until the payment has been answered. */
const isWithSheet = (phase: PaymentPhase<AdyenPaymentAction>) =>
  phase.name === 'starting' || phase.name === 'acting' || (phase.name === 'completing' && phase.isSending);

/** Leads one order through the payment SDK's sheet. */
export function useCardCheckout({ order, amount, isVisible, onPaid, onUnpaid }: CardCheckoutOptions) {
  const { currency } = amount;
  const { phase, payment } = usePayment({
    order,
    gateway: adyenPayment,
    isVisible,
    // `onPaid` closes the drawer, which must stay open for as long as the SDK's sheet lies above it.
    onPaid: () => systemWindows.whenGone(onPaid),
    onUnpaid,
  });
  const load = useCallback(() => getPaymentMethodsAdyen(currency), [currency]);
  const [methods, reloadMethods] = useReloadableFetchRequest(load, [load, isVisible], isVisible);
  useRetry(isVisible && methods.type === 'error', reloadMethods);
  const warning = useSimilarTripWarning(order, isVisible);
  const [sheetError, setSheetError] = useState<string>();
  const isSheetOpen = useRef(false);
  const tellSheetLeaves = useRef(() => {});
  const latest = useLatestValue({ isVisible, phase });

  const { openSwish, closeSwish, swishError } = useSwishPayment(order.orderId, () => payment.report('success'));
  const lookInto = useEffectEvent(() => payment.report('unclear'));
  useEffect(() => {
    if (swishError) lookInto();
  }, [swishError]);

  const closeSheet = useCallback((isPaid: boolean) => {
    if (!isSheetOpen.current) return;
    isSheetOpen.current = false;
    adyenSdk?.AdyenDropIn.hide(isPaid);
    tellSheetLeaves.current();
  }, []);

  useEffect(() => {
    if (phase.name === 'acting') {
      if (phase.action.paymentMethodType === 'swish') openSwish();
      adyenSdk?.AdyenDropIn.handle(phase.action);
      return closeSwish;
    }
    if (!isWithSheet(phase)) closeSheet(phase.name === 'completing' || phase.name === 'paid');
  }, [phase, openSwish, closeSwish, closeSheet]);
  useEffect(() => () => closeSheet(false), [closeSheet]);
  // A deep link can close the drawer below the SDK's sheet.
  useEffect(() => {
    if (!isVisible) closeSheet(false);
  }, [isVisible, closeSheet]);

  return {
    kind: order.kind,
    phase,
    payment,
    warning,
    methods: getBodyOfReloadableRequest(methods),
    isLoadingMethods: methods.type !== 'success',
    haveMethodsFailed: methods.type === 'error',
    reloadMethods,
    message: (phase.name === 'choosing' && phase.message) || sheetError,
    /** Call this just before the sheet opens. Returns false if the traveller has left or has paid by now. */
    prepareSheet(): boolean {
      const isWanted = latest.current.isVisible && latest.current.phase.name === 'choosing' && !isSheetOpen.current;
      if (!isWanted) return false;
      setSheetError(undefined);
      isSheetOpen.current = true;
      tellSheetLeaves.current = systemWindows.add();
      return true;
    },
    submit(paymentData: Record<string, unknown>): void {
      if (latest.current.phase.name === 'choosing') payment.pay(paymentData);
      else closeSheet(false);
    },
    /** The sheet was closed or has failed. A payment that was begun may still go through. */
    endSheet({ errorCode }: AdyenError): void {
      if (!isSheetOpen.current) return; // the SDK also reports when the app closes the sheet
      closeSheet(false);
      if (errorCode !== 'canceledByShopper') setSheetError(paymentModalTexts('payment_method_generic_error'));
      payment.close();
    },
  };
}

export type CardCheckout = ReturnType<typeof useCardCheckout>;
