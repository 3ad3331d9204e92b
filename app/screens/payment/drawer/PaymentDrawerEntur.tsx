import { ScrollView, useWindowDimensions } from 'react-native';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { useIsLowWindow } from '../../../components/layout/useIsLowWindow';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { SIZES } from '../../../components/SIZES';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { OrderKind, type OrderToPay } from '../../../travel/orders/keptOrders';
import type { OrderUserInfo } from '../../../travel/orders/orderRecords';
import { isNewCard, isVipps } from '../api/paymentRecords';
import { useGiftCardDialog } from '../gift-cards/useGiftCardDialog';
import { useGiftCardsState } from '../gift-cards/useGiftCardsState';
import { setIsVippsLastUsedPaymentMethod } from '../methods/lastUsedVipps';
import { salesPlatformPayment } from '../outcome/salesPlatformPayment';
import { paymentTexts } from '../paymentTexts';
import { AmountComponent } from './AmountComponent';
import { getMethodToPayWith } from './getMethodToPayWith';
import { isBeforePayment, PaymentProgress } from './PaymentProgress';
import { SelectPaymentMethodContainer } from './SelectPaymentMethodContainer';
import { useMethodChoice } from './useMethodChoice';
import { usePayment } from './usePayment';
import { useSimilarTripWarning } from './useSimilarTripWarning';

export interface PaymentDrawerEnturProps {
  isVisible: boolean;
  onClose: () => void;
  /** The order is paid; called once. The drawer waits until the caller closes it or leaves the screen. */
  onSuccess: () => void;
  bookingId: string;
  orderUserInfo: OrderUserInfo;
  /** The order comes from the sales of the operator's own buses ("TURNIT"). */
  isTavoBus: boolean;
  isGiftCardEnabled?: boolean;
  /** In øre. */
  amount?: number;
  totalAmountString?: string;
  /** What the order buys; a journey when left out. */
  kind?: OrderToPay['kind'];
  /** Of the order's journeys, so that nobody buys one twice without knowing. */
  travelTimes?: OrderToPay['travelTimes'];
  /** The codes of the order's operators, for the conditions: `getOperatorCodes(order)`. */
  operators?: string[];
  /** The order can't be paid any more, and the traveller knows it. Leaves the stack when left out. */
  onOrderEnded?: () => void;
  /** A payment that was begun has brought no money: the traveller could pay this order again. */
  onUnpaid?: (() => void) | undefined;
  onModalShow?: () => void;
  onModalHide?: () => void;
  onLoginSuccess?: () => void;
}

/** Takes the payment of one order. Another order begins with another drawer. */
export const PaymentDrawerEntur = (props: PaymentDrawerEnturProps) => (
  <PaymentDrawer key={props.bookingId} {...props} />
);

function PaymentDrawer(props: PaymentDrawerEnturProps) {
  const { isVisible, onClose, onSuccess, bookingId, onOrderEnded, kind = OrderKind.JOURNEY, travelTimes = [] } = props;
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const isLow = useIsLowWindow();
  const order = { orderId: bookingId, kind, travelTimes };
  const { phase, payment } = usePayment({
    order,
    way: salesPlatformPayment,
    isVisible,
    onPaid: onSuccess,
    onUnpaid: props.onUnpaid,
  });
  const choice = useMethodChoice(isVisible);
  const warning = useSimilarTripWarning(order, isVisible);
  const giftCards = useGiftCardsState(props.amount ?? 0, props.isGiftCardEnabled ?? false);
  const giftCardDialog = useGiftCardDialog(giftCards);

  const leave = () => {
    onClose();
    if (onOrderEnded) onOrderEnded();
    else navigationToPreviousStack(navigation);
  };
  const close = () => {
    if (phase.name === 'ended') leave();
    else if (payment.close()) onClose();
  };
  const pay = (mayGoOn = async () => true) => {
    const isCovered = giftCards.giftCardsState.isGiftCardCoversTotalAmount;
    const selected = isCovered ? undefined : choice.selected;
    if (!selected && !isCovered) return;
    const details = {
      ...getMethodToPayWith(selected),
      shouldStoreCard: selected !== undefined && isNewCard(selected) && choice.shouldStoreNewCard,
      valueCodes: giftCards.valueCodes,
      orderUserInfo: props.orderUserInfo,
    };
    payment.pay(details, async () => {
      const checks = await Promise.all([mayGoOn(), giftCards.checkShares()]);
      const isGoingOn = checks.every(Boolean);
      if (isGoingOn && selected) setIsVippsLastUsedPaymentMethod(isVipps(selected));
      return isGoingOn;
    });
  };

  const getContent = () => {
    if (!isBeforePayment(phase)) {
      return <PaymentProgress phase={phase} payment={payment} order={order} onOrderEnded={leave} />;
    }
    const message = phase.name === 'choosing' && (phase.message ?? giftCards.notice);
    const methods = (
      <>
        <DrawerHeader>{paymentTexts('payment')}</DrawerHeader>
        <AmountComponent totalAmountString={props.totalAmountString} giftCardsState={giftCards.giftCardsState} />
        {message ? (
          <StaticMessageBox
            type="ERROR"
            markdown={message}
            accessibilityLiveRegion="assertive"
            style={{ marginBottom: SIZES.MD }}
          />
        ) : null}
        <SelectPaymentMethodContainer
          choice={choice}
          giftCards={giftCards}
          giftCardDialog={giftCardDialog}
          warning={warning}
          isPaying={phase.name === 'starting'}
          onInitiatePayment={pay}
          onClose={onClose}
          operators={props.operators}
          isTavoBus={props.isTavoBus}
        />
      </>
    );
    return isLow ? <ScrollView keyboardShouldPersistTaps="handled">{methods}</ScrollView> : methods;
  };

  return (
    <BottomDrawer
      hasOwnList={isBeforePayment(phase) || phase.name === 'acting'}
      isVisible={isVisible}
      onClose={close}
      onModalShow={props.onModalShow}
      onModalHide={props.onModalHide}
      // The drawer itself knows how high it may be.
      contentStyle={phase.name === 'acting' ? { height } : undefined}
    >
      <DrawerFooter style={{ marginTop: 0, flexShrink: 1, flexGrow: 1 }}>{getContent()}</DrawerFooter>
    </BottomDrawer>
  );
}
