/*
 * Chooses the payment interface by the kind of checkout: 'adyen' gets PaymentModalV2, any other
 * kind PaymentDrawerEntur. Visibility and both callbacks pass through unchanged, while price and
 * travel times are derived from the order for either one. The buyer's details go to the Entur
 * drawer only.
 */
import { useAtomValue } from 'jotai';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import { toJourneyOrder } from '../../../travel/orders/keptOrders';
import type { BookingDetails, OrderUserInfo } from '../../../travel/orders/orderRecords';
import { PaymentModalV2 } from '../../payment/card-checkout/PaymentModalV2';
import { getOperatorCodes } from '../../payment/conditions/getConditionsLink';
import { PaymentDrawerEntur } from '../../payment/drawer/PaymentDrawerEntur';
import { getCountryForBooking } from '../../payment/pay-action/getCountryForBooking';
import type { CheckoutKind } from '../../payment/pay-action/usePayAction';
import { getTotalOrderPriceString } from '../summary/bookingPrices';

interface OrderPaymentProps {
  order: BookingDetails;
  kind: CheckoutKind;
  buyer: OrderUserInfo;
  isVisible: boolean;
  onClose: () => void;
  onSuccess: () => void;
}

/** Takes the payment of a journey, in the drawer of its checkout. */
export function OrderPayment({ order, kind, buyer, ...drawer }: OrderPaymentProps) {
  const appRegion = useAtomValue(appRegionAtom);
  const { value, currency } = order.order.totalPrice;
  const { travelTimes } = toJourneyOrder(order);
  if (kind === 'adyen') {
    // Order id and amount together form the key. If the total of the same order goes from 200 to
    // 250, React mounts a new modal and the state of the old one is lost; with an equal total it
    // is kept.
    return (
      <PaymentModalV2
        key={`${order.id} ${value}`} // it stays mounted, and would go on with the old amount
        {...drawer}
        travelTimes={travelTimes}
        orderId={order.id}
        amount={{ value, currency }}
        country={getCountryForBooking(order, appRegion)}
      />
    );
  }
  return (
    <PaymentDrawerEntur
      {...drawer}
      travelTimes={travelTimes}
      bookingId={order.id}
      orderUserInfo={buyer}
      isTavoBus={order.origin === 'TURNIT'}
      isGiftCardEnabled={order.isGiftCardEnabled}
      amount={value}
      operators={getOperatorCodes(order)}
      totalAmountString={getTotalOrderPriceString(order)}
    />
  );
}
