import { useAtomValue } from 'jotai';
import { Currency } from '../../../../core/formatting/Currency';
import { getRemoteConfigFlagValueString } from '../../../../core/toggles/remoteConfiguration';
import { itineraryOrderReisDiscountInfos } from '../../../../travel/orders/discountInfos';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { logReisPurchaseLocationAction } from '../../../period-discounts/logReisActions';
import { getBuyer } from '../../contact/contactOfOrder';
import { OrderPayment } from '../../order-payment/OrderPayment';
import { runEach } from '../../order-payment/runEach';
import { useRememberSingleTicket } from '../../order-payment/useRememberSingleTicket';
import { typedContactAtom } from '../contact/typedContactAtom';
import { getSelectedGroups } from '../state/groupProgress';
import { useGroupState } from '../state/groupState';
import { useOffersState } from '../state/offersState';
import { hasUpgradedAtom } from '../state/upgradeState';
import { useExitBooking } from '../useExitBooking';
import {
  fireFlexibilityAnalyticsEvent,
  fireSeatPurchaseAnalyticsEvent,
  fireUpgradeAnalyticsEvent,
} from './purchaseAnalytics';

interface BookingPaymentProps {
  order: BookingDetails;
  isVisible: boolean;
  /** Whether this purchase starts a discount period. */
  startNewLadderfare: boolean;
  onClose: () => void;
}

/** Takes the payment and then returns home, even if a follow-up task fails. */
export function BookingPayment({ order, isVisible, startNewLadderfare, onClose }: BookingPaymentProps) {
  const { groupStates } = useGroupState();
  const hasUpgraded = useAtomValue(hasUpgradedAtom);
  const typedContact = useAtomValue(typedContactAtom);
  const { resetBookingAndNavigateToHome } = useExitBooking();

  const { party } = useOffersState();
  const rememberSingleTicket = useRememberSingleTicket(party);

  const handlePaymentSuccess = () => {
    runEach({
      singleTicket: () => rememberSingleTicket(order, startNewLadderfare),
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

  return (
    <OrderPayment
      order={order}
      kind={order.order.totalPrice.currency === Currency.SEK ? 'adyen' : 'entur'}
      buyer={getBuyer(order, typedContact)}
      isVisible={isVisible}
      onClose={onClose}
      onSuccess={handlePaymentSuccess}
    />
  );
}
