import type { ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Column } from '../../../components/layout/Column';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { useTheme } from '../../../design-system/OrbelProvider';
import { toJourneyOrder } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { PayButton } from '../../payment/card-checkout/PayButton';
import { PaymentContainerV2 } from '../../payment/card-checkout/PaymentContainerV2';
import { Country } from '../../payment/pay-action/Country';
import { PaymentFooterEntur } from '../../payment/pay-footers/PaymentFooterEntur';
import { LadderfareZeroPayment } from './LadderfareZeroPayment';
import { useFinishRebuy } from './useFinishRebuy';

interface PaymentProps {
  bookingDetails: BookingDetails;
  rebuyItem: RebuySingleTicket;
  fromHomeScreen: boolean;
  /** True while the order is being changed and its price is unknown. */
  isWaiting: boolean;
  onFooterLayout: ViewProps['onLayout'];
}

/** Takes the payment in the checkout of the traveller's country, or confirms an order without a price. */
export function Payment({ bookingDetails, rebuyItem, fromHomeScreen, isWaiting, onFooterLayout }: PaymentProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isSweden = useIsAppRegionSweden();
  const finish = useFinishRebuy(rebuyItem, fromHomeScreen);
  const { id, order, user } = bookingDetails;
  const { value, currency } = order.totalPrice;
  const { travelTimes } = toJourneyOrder(bookingDetails);
  const onSuccess = () => finish(bookingDetails);

  if (value === 0) {
    return <LadderfareZeroPayment bookingDetails={bookingDetails} isWaiting={isWaiting} onSuccess={onSuccess} />;
  }
  const payment = { amount: { value, currency }, travelTimes, onSuccess: () => void onSuccess() };
  if (!isSweden) {
    return (
      <PaymentFooterEntur
        {...payment}
        bookingId={id}
        orderUserInfo={user}
        isTavoBus={bookingDetails.origin === 'TURNIT'}
        isWaiting={isWaiting}
        onLayout={onFooterLayout}
      />
    );
  }
  return (
    <Column paddingHorizontal={3} paddingTop={2} style={{ paddingBottom: bottom > 0 ? bottom : spacing[4] }}>
      {isWaiting ? (
        <PayButton amount={payment.amount} country={Country.SWEDEN} isBusy />
      ) : (
        <PaymentContainerV2 {...payment} orderId={id} country={Country.SWEDEN} />
      )}
    </Column>
  );
}
