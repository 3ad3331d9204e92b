import { ScrollView } from 'react-native';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { useIsLowWindow } from '../../../components/layout/useIsLowWindow';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { SIZES } from '../../../components/SIZES';
import { OrderKind, type OrderToPay } from '../../../travel/orders/keptOrders';
import type { OrderUserInfo } from '../../../travel/orders/orderRecords';
import { isVipps } from '../api/paymentRecords';
import { setIsVippsLastUsedPaymentMethod } from '../methods/lastUsedVipps';
import { salesPlatformPayment } from '../outcome/salesPlatformPayment';
import { paymentTexts } from '../paymentTexts';
import { AmountComponent } from './AmountComponent';
import { getMethodToPayWith } from './getMethodToPayWith';
import { SelectPaymentMethodContainer, type SelectPaymentMethodContainerProps } from './methodsAndGiftCards';
import { PaymentSheet } from './PaymentSheet';
import { useMeansOfPayment } from './useMeansOfPayment';
import { usePayment } from './usePayment';
import { useSimilarTripWarning } from './useSimilarTripWarning';

export interface PaymentDrawerEnturProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called once, when the order is paid. The drawer stays open until the caller closes it or leaves the screen. */
  onSuccess: () => void;
  bookingId: string;
  orderUserInfo: OrderUserInfo;
  /** For the operator's own buses, which are sold by another system ("TURNIT"). */
  isTavoBus: boolean;
  isGiftCardEnabled?: boolean;
  /** In øre. */
  amount?: number;
  totalAmountString?: string;
  /** What the order buys. Defaults to a journey. */
  kind?: OrderToPay['kind'];
  /** Times of the order's journeys, to warn against buying the same journey twice. */
  travelTimes?: OrderToPay['travelTimes'];
  /** The codes from `getOperatorCodes(order)`, which decide whose conditions are linked. */
  operators?: string[];
  /** Called when the order can't be paid any more and the traveller has been told. By default, leaves the stack. */
  onOrderEnded?: () => void;
  /** Called when a payment attempt brought no money, so the traveller can pay this order again. */
  onUnpaid?: (() => void) | undefined;
  onModalShow?: () => void;
  onModalHide?: () => void;
  onLoginSuccess?: () => void;
}

/** Takes the payment of one order. The key gives each order a fresh drawer. */
export const PaymentDrawerEntur = (props: PaymentDrawerEnturProps) => (
  <PaymentDrawer key={props.bookingId} {...props} />
);

function PaymentDrawer(props: PaymentDrawerEnturProps) {
  const { isVisible, onClose, bookingId, kind = OrderKind.JOURNEY, travelTimes = [] } = props;
  const order = { orderId: bookingId, kind, travelTimes };
  const { phase, payment } = usePayment({
    order,
    gateway: salesPlatformPayment,
    isVisible,
    onPaid: props.onSuccess,
    onUnpaid: props.onUnpaid,
  });
  const means = useMeansOfPayment(props);
  const warning = useSimilarTripWarning(order, isVisible);

  const pay = (mayGoOn = async () => true) => {
    const { method, isCovered, choice, giftCards } = means;
    if (!method && !isCovered) return;
    const details = {
      ...getMethodToPayWith(method, choice.shouldStoreNewCard),
      valueCodes: giftCards.valueCodes,
      orderUserInfo: props.orderUserInfo,
    };
    payment.pay(details, async () => {
      const checks = await Promise.all([mayGoOn(), giftCards.checkShares()]);
      const isGoingOn = checks.every(Boolean);
      if (isGoingOn && method) setIsVippsLastUsedPaymentMethod(isVipps(method));
      return isGoingOn;
    });
  };

  return (
    <PaymentSheet
      phase={phase}
      payment={payment}
      order={order}
      isVisible={isVisible}
      onClose={onClose}
      onOrderEnded={props.onOrderEnded}
      onModalShow={props.onModalShow}
      onModalHide={props.onModalHide}
    >
      <PaymentChoice
        means={means}
        warning={warning}
        message={phase.name === 'choosing' ? (phase.message ?? means.giftCards.notice) : undefined}
        totalAmountString={props.totalAmountString}
        isPaying={phase.name === 'starting'}
        onInitiatePayment={pay}
        onClose={onClose}
        operators={props.operators}
        isTavoBus={props.isTavoBus}
      />
    </PaymentSheet>
  );
}

interface PaymentChoiceProps extends SelectPaymentMethodContainerProps {
  /** Why the last payment attempt failed. */
  message: string | undefined;
  totalAmountString: string | undefined;
}

function PaymentChoice({ message, totalAmountString, ...selection }: PaymentChoiceProps) {
  const isLow = useIsLowWindow();
  const content = (
    <>
      <DrawerHeader>{paymentTexts('payment')}</DrawerHeader>
      <AmountComponent
        totalAmountString={totalAmountString}
        giftCardsState={selection.means.giftCards.giftCardsState}
      />
      {message ? (
        <StaticMessageBox
          type="ERROR"
          markdown={message}
          accessibilityLiveRegion="assertive"
          style={{ marginBottom: SIZES.MD }}
        />
      ) : null}
      <SelectPaymentMethodContainer {...selection} />
    </>
  );
  return isLow ? <ScrollView keyboardShouldPersistTaps="handled">{content}</ScrollView> : content;
}
