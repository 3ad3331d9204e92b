import { useAtomValue } from 'jotai';
import { Currency } from '../../../../core/formatting/Currency';
import { getAmountFromOereWithCurrency } from '../../../../core/formatting/money';
import { appRegionAtom } from '../../../../core/texts/appRegionState';
import { getRemoteConfigFlagValueString } from '../../../../core/toggles/remoteConfiguration';
import { itineraryOrderReisDiscountInfos } from '../../../../travel/orders/discountInfos';
import { toJourneyOrder } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { PaymentModalV2 } from '../../../payment/card-checkout/PaymentModalV2';
import { getOperatorCodes } from '../../../payment/conditions/getConditionsLink';
import { PaymentDrawerEntur } from '../../../payment/drawer/PaymentDrawerEntur';
import { getCountryForBooking } from '../../../payment/pay-action/getCountryForBooking';
import { logReisPurchaseLocationAction } from '../../../period-discounts/logReisPurchaseLocationAction';
import { getBuyer, typedContactAtom } from '../contact/contactEntries';
import { getSelectedGroups } from '../state/groupProgress';
import { useGroupState } from '../state/groupState';
import { hasUpgradedAtom } from '../state/upgradeState';
import { useExitBooking } from '../useExitBooking';
import {
  fireFlexibilityAnalyticsEvent,
  fireSeatPurchaseAnalyticsEvent,
  fireUpgradeAnalyticsEvent,
} from './purchaseAnalytics';
import { runEach } from './runEach';

interface BookingPaymentProps {
  order: BookingDetails;
  isVisible: boolean;
  onClose: () => void;
}

/** Takes the payment, and afterwards leads home whatever the bookkeeping does. */
export function BookingPayment({ order, isVisible, onClose }: BookingPaymentProps) {
  const { groupStates } = useGroupState();
  const hasUpgraded = useAtomValue(hasUpgradedAtom);
  const typedContact = useAtomValue(typedContactAtom);
  const appRegion = useAtomValue(appRegionAtom);
  const { resetBookingAndNavigateToHome } = useExitBooking();
  const { value, currency } = order.order.totalPrice;

  const handlePaymentSuccess = () => {
    runEach({
      seatEvent: () => fireSeatPurchaseAnalyticsEvent(order),
      flexibilityEvent: () => fireFlexibilityAnalyticsEvent(order, getSelectedGroups(groupStates)),
      upgradeEvent: () => {
        const variants = getRemoteConfigFlagValueString('upgrade_flexibility_variants');
        fireUpgradeAnalyticsEvent(order, hasUpgraded, variants === 'ENABLED');
      },
      reisLog: () => {
        if (itineraryOrderReisDiscountInfos(order.journeys).length > 0) logReisPurchaseLocationAction('travel-search');
      },
    });
    resetBookingAndNavigateToHome(onClose);
  };

  const drawer = {
    isVisible,
    onClose,
    onSuccess: handlePaymentSuccess,
    travelTimes: toJourneyOrder(order).travelTimes,
  };
  // The drawer stays mounted: a new total must begin with a new drawer, or it would show the old amount.
  const key = `${order.id} ${value}`;
  if (currency === Currency.SEK) {
    const country = getCountryForBooking(order, appRegion);
    return <PaymentModalV2 key={key} {...drawer} orderId={order.id} amount={{ value, currency }} country={country} />;
  }
  return (
    <PaymentDrawerEntur
      key={key}
      {...drawer}
      bookingId={order.id}
      orderUserInfo={getBuyer(order, typedContact)}
      isTavoBus={order.origin === 'TURNIT'}
      isGiftCardEnabled={order.isGiftCardEnabled}
      amount={value}
      operators={getOperatorCodes(order)}
      totalAmountString={getAmountFromOereWithCurrency(value, currency)}
    />
  );
}
