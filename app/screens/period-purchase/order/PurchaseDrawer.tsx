import moment from 'moment-timezone';
import { Currency } from '../../../core/formatting/Currency';
import { getPriceString } from '../../../core/formatting/money';
import type { OrderToPay } from '../../../travel/orders/keptOrders';
import { type BookingDetails, OriginBookingDetails } from '../../../travel/orders/orderRecords';
import { getOperatorCodes } from '../../payment/conditions/getConditionsLink';
import { Country } from '../../payment/pay-action/Country';
import { LoginBeforePayment } from './LoginBeforePayment';
import { PaymentDrawerEnturWithLogin } from './PaymentDrawerEnturWithLogin';
import { PaymentModalV2WithLogin } from './PaymentModalV2WithLogin';
import type { PurchaseState } from './usePurchase';

/** Only for tickets valid for some hours: one for the morning is no reason to warn about another for the afternoon. */
const getTravelTimes = ({ periodTickets }: BookingDetails): OrderToPay['travelTimes'] =>
  periodTickets.flatMap(({ validFrom, durationDetails }) => {
    const minutes = durationDetails?.durationInMinutes;
    if (!validFrom || !minutes) return [];
    return { departure: validFrom, arrival: moment(validFrom).add(minutes, 'minutes').toISOString() };
  });

interface PurchaseDrawerProps extends Pick<PurchaseState, 'drawer'> {
  /** False for bus tickets, which can't be paid with gift cards, even if the order says so. */
  acceptsGiftCards?: boolean;
}

/** Takes the payment for `usePurchase`. Render it outside of content that can reload, or the payment would unmount. */
export const PurchaseDrawer = (props: PurchaseDrawerProps) => (
  <>
    <LoginBeforePayment
      isVisible={props.drawer.login.isOpen}
      onClose={props.drawer.login.onClose}
      onLoginSuccess={props.drawer.onLoginSuccess}
    />
    <Payment {...props} />
  </>
);

function Payment({ drawer, acceptsGiftCards = true }: PurchaseDrawerProps) {
  const { purchase, isVisible, onShown, onClose, onGone, onBought, onOrderEnded, onUnpaid, onLoginSuccess } = drawer;
  if (!purchase) return null;
  const { order, kind } = purchase;
  const { totalPrice } = order.order;
  if (totalPrice.currency === Currency.SEK) {
    return (
      <PaymentModalV2WithLogin
        isVisible={isVisible}
        onModalShow={onShown}
        onClose={onClose}
        onSuccess={() => onBought(purchase)}
        onOrderEnded={onOrderEnded}
        onUnpaid={onUnpaid}
        onLoginSuccess={onLoginSuccess}
        orderId={order.id}
        amount={totalPrice}
        country={Country.SWEDEN}
        kind={kind}
        travelTimes={getTravelTimes(order)}
      />
    );
  }
  return (
    <PaymentDrawerEnturWithLogin
      isVisible={isVisible}
      onModalShow={onShown}
      onClose={onClose}
      onModalHide={onGone}
      onSuccess={() => onBought(purchase)}
      onOrderEnded={onOrderEnded}
      onUnpaid={onUnpaid}
      onLoginSuccess={onLoginSuccess}
      bookingId={order.id}
      orderUserInfo={order.user}
      isTavoBus={order.origin === OriginBookingDetails.TURNIT}
      isGiftCardEnabled={acceptsGiftCards && order.isGiftCardEnabled}
      amount={totalPrice.value}
      totalAmountString={getPriceString(totalPrice, true)}
      kind={kind}
      travelTimes={getTravelTimes(order)}
      operators={getOperatorCodes(order)}
    />
  );
}
