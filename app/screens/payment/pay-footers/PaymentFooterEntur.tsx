import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, type ViewProps } from 'react-native';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { PageFooter } from '../../../components/layout/PageFooter';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import type { CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTheme } from '../../../design-system/OrbelProvider';
import { OrderKind, type OrderToPay } from '../../../travel/orders/keptOrders';
import type { OrderUserInfo } from '../../../travel/orders/orderRecords';
import { isNewCard, isVipps } from '../api/paymentRecords';
import { getMethodToPayWith } from '../drawer/getMethodToPayWith';
import { isBeforePayment, PaymentProgress } from '../drawer/PaymentProgress';
import { SimilarTripQuestion } from '../drawer/SimilarTripQuestion';
import { usePayment } from '../drawer/usePayment';
import { useSimilarTripWarning } from '../drawer/useSimilarTripWarning';
import { setIsVippsLastUsedPaymentMethod } from '../methods/lastUsedVipps';
import { salesPlatformPayment } from '../outcome/salesPlatformPayment';
import { PayFooter } from './PayFooter';
import { useSelectedPaymentMethod } from './useSelectedPaymentMethod';

interface PaymentFooterEnturProps {
  /** The order is paid; called once. */
  onSuccess: () => void;
  bookingId: string;
  orderUserInfo: OrderUserInfo;
  onLayout?: ViewProps['onLayout'];
  amount: CurrencyAmountWithoutTax;
  isTavoBus?: boolean;
  /** The order is being changed: nothing may be paid until its new price is known. */
  isWaiting?: boolean;
  /** Of the order's journeys, so that nobody buys one twice without knowing. */
  travelTimes?: OrderToPay['travelTimes'];
}

/** Pays a prepared order with what `SelectPaymentMethod` has chosen. Another order begins with another footer. */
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
  const navigation = useNavigation();
  const { spacing } = useTheme();
  const { height } = useWindowDimensions();
  const order = { orderId: bookingId, kind: OrderKind.JOURNEY, travelTimes };
  const { phase, payment } = usePayment({ order, way: salesPlatformPayment, isVisible: true, onPaid: onSuccess });
  const { selectedPaymentMethodState, setIsPaying } = useSelectedPaymentMethod();
  const { paymentMethod, shouldStoreMethod } = selectedPaymentMethodState;
  const isStarting = phase.name === 'starting';
  useEffect(() => setIsPaying(isStarting), [isStarting, setIsPaying]);

  const warning = useSimilarTripWarning(order);
  const isChanging = useRef(isWaiting);
  isChanging.current = isWaiting;
  /** Nobody knows yet whether it is paid, and the traveller has closed the drawer. */
  const [isPutAside, setIsPutAside] = useState(false);

  const pay = (check?: () => Promise<boolean>) => {
    if (!paymentMethod) return;
    setIsPutAside(false);
    if (phase.name !== 'choosing') {
      void payment.lookIntoEarlierPayment();
      return payment.checkAgain();
    }
    const details = {
      ...getMethodToPayWith(paymentMethod),
      shouldStoreCard: isNewCard(paymentMethod) && shouldStoreMethod,
      valueCodes: [],
      orderUserInfo,
    };
    void payment.pay(details, async () => {
      const isGoingOn = (!check || (await check())) && !isChanging.current;
      if (isGoingOn) void setIsVippsLastUsedPaymentMethod(isVipps(paymentMethod));
      return isGoingOn;
    });
  };
  const leave = () => navigationToPreviousStack(navigation);
  const close = () => {
    if (phase.name === 'ended') leave();
    else if (payment.close()) setIsPutAside(true);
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
      <BottomDrawer
        hasOwnList={phase.name === 'acting'}
        isVisible={!isBeforePayment(phase) && !isPutAside}
        onClose={close}
        contentStyle={phase.name === 'acting' ? { height } : undefined}
      >
        <DrawerFooter style={{ marginTop: 0, flexShrink: 1, flexGrow: 1 }}>
          <PaymentProgress phase={phase} payment={payment} order={order} onOrderEnded={leave} />
        </DrawerFooter>
      </BottomDrawer>
    </>
  );
}
