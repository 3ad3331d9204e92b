/*
 * Draws the pay button of an order and carries a press on it through to a finished payment. The
 * method comes from the state shared by `useSelectedPaymentMethod`, which the method list
 * elsewhere on the screen fills in, and this footer writes `isPaying` back to lock that list. A
 * press first goes through the similar-trip check, then `usePayment` moves `phase` on, and `phase`
 * decides whether the error box, the button's loading state or the drawer shows.
 */
import { useEffect, useState } from 'react';
import type { ViewProps } from 'react-native';
import { PageFooter } from '../../../components/layout/PageFooter';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import type { CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';
import { useTheme } from '../../../design-system/OrbelProvider';
import { OrderKind, type OrderToPay } from '../../../travel/orders/keptOrders';
import type { OrderUserInfo } from '../../../travel/orders/orderRecords';
import { isVipps } from '../api/paymentRecords';
import { getMethodToPayWith } from '../drawer/getMethodToPayWith';
import { isBeforePayment } from '../drawer/PaymentProgress';
import { PaymentSheet } from '../drawer/PaymentSheet';
import { SimilarTripQuestion } from '../drawer/SimilarTripQuestion';
import { usePayment } from '../drawer/usePayment';
import { useSimilarTripWarning } from '../drawer/useSimilarTripWarning';
import { setIsVippsLastUsedPaymentMethod } from '../methods/lastUsedVipps';
import { salesPlatformPayment } from '../outcome/salesPlatformPayment';
import { PayFooter } from './PayFooter';
import { useSelectedPaymentMethod } from './useSelectedPaymentMethod';

interface PaymentFooterEnturProps {
  /** Called once, when the order is paid. */
  onSuccess: () => void;
  bookingId: string;
  orderUserInfo: OrderUserInfo;
  onLayout?: ViewProps['onLayout'];
  amount: CurrencyAmountWithoutTax;
  isTavoBus?: boolean;
  /** True while the order is being changed: nothing can be paid until its new price is known. */
  isWaiting?: boolean;
  /** Times of the order's journeys, to warn against buying the same journey twice. */
  travelTimes?: OrderToPay['travelTimes'];
}

/** Pays an order with the method chosen in `SelectPaymentMethod`. The key gives each order a fresh footer. */
export const PaymentFooterEntur = (props: PaymentFooterEnturProps) => (
  <PaymentFooter key={props.bookingId} {...props} />
);

function PaymentFooter({
  onSuccess,
  bookingId,
  orderUserInfo,
  onLayout,
  amount,
  isTavoBus = false,
  isWaiting = false,
  travelTimes = [],
}: PaymentFooterEnturProps) {
  const { spacing } = useTheme();
  const order = { orderId: bookingId, kind: OrderKind.JOURNEY, travelTimes };
  const { phase, payment } = usePayment({ order, gateway: salesPlatformPayment, isVisible: true, onPaid: onSuccess });
  const { selectedPaymentMethodState, setIsPaying } = useSelectedPaymentMethod();
  const { paymentMethod, shouldStoreMethod } = selectedPaymentMethodState;
  const isStarting = phase.name === 'starting';
  // Without this the traveller could switch card in the list while a payment with the previous one
  // is being started.
  useEffect(() => setIsPaying(isStarting), [isStarting, setIsPaying]);

  const warning = useSimilarTripWarning(order);
  // The callback given to `payment.pay` outlives the render that made it, so it reads this value
  // through `.current`; a plain `isWaiting` would still hold what it was when the button was
  // pressed.
  const isChanging = useLatestValue(isWaiting);
  /** Whether the traveller has closed the drawer before it was known if the order is paid. */
  const [isPutAside, setIsPutAside] = useState(false);

  // The button passes `warning.check`, while continuing from the similar-trip question passes
  // nothing, so an answered question isn't put again.
  const pay = (check?: () => Promise<boolean>) => {
    if (!paymentMethod) return;
    setIsPutAside(false);
    // Outside `choosing` a payment has already begun, perhaps behind a drawer that was put aside.
    // A press then asks again how it went instead of starting a second payment, and the reset of
    // `isPutAside` above lets the drawer return.
    if (phase.name !== 'choosing') {
      void payment.lookIntoEarlierPayment();
      return payment.checkAgain();
    }
    const details = {
      ...getMethodToPayWith(paymentMethod, shouldStoreMethod),
      valueCodes: [],
      orderUserInfo,
    };
    void payment.pay(details, async () => {
      // The order matters: `isChanging` is read after the awaited check, so a price change that
      // begins while the check is pending also stops the payment.
      const isGoingOn = (!check || (await check())) && !isChanging.current;
      // Remembered only for a purchase that goes on; one stopped by the check leaves the earlier
      // value untouched.
      if (isGoingOn) void setIsVippsLastUsedPaymentMethod(isVipps(paymentMethod));
      return isGoingOn;
    });
  };
  return (
    <>
      <PageFooter onLayout={onLayout}>
        {phase.name === 'choosing' && phase.message ? (
          <StaticMessageBox
            type="ERROR"
            markdown={phase.message}
            accessibilityLiveRegion="assertive"
            style={{ marginBottom: spacing[2] }}
          />
        ) : null}
        <PayFooter
          onInitiatePayment={() => pay(warning.check)}
          isLoading={isStarting || isWaiting}
          selectedPaymentMethod={paymentMethod}
          isTavoBus={isTavoBus}
          amount={amount}
        />
      </PageFooter>
      <SimilarTripQuestion warning={warning} onContinuePurchase={() => pay()} onClose={() => {}} />
      <PaymentSheet
        phase={phase}
        payment={payment}
        order={order}
        isVisible={!isBeforePayment(phase) && !isPutAside}
        onClose={() => setIsPutAside(true)}
      />
    </>
  );
}
