import { CommonActions } from '@react-navigation/native';
import moment from 'moment-timezone';
import { useCallback, useRef } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';
import { useTaxiEntranceLastUsed } from '../../../travel/taxi/useTaxiEntranceLastUsed';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { forgetPayment, type StartedPayment } from '../order/startedPayments';

const events = createAnalyticsEvents('TAXI_PRE_BOOKED_TRIP', 'TAXI_DIRECT_BOOKING', 'TAXI_VIPPS_PAYMENT_SUCCESS');

/**
 * Handles a paid and booked taxi. The success screen replaces the whole stack, so that going back can't lead to the
 * payment or to a second order.
 */
export function useCompletePayment() {
  const navigation = useNavigation();
  const { taxiEntrance } = useTaxiEntranceLastUsed();
  const isDone = useRef(false);
  return useCallback(
    (payment: StartedPayment, { tripId, bookingNumber }: TaxiPaymentStatusResponse) => {
      if (isDone.current) return;
      isDone.current = true;
      const isForLater = payment.pickUpTime?.isAfter(moment()) ?? false;
      if (isForLater) events.TAXI_PRE_BOOKED_TRIP();
      else events.TAXI_DIRECT_BOOKING();
      events.TAXI_VIPPS_PAYMENT_SUCCESS();
      remoteLogger.info(LogSource.TAXI, 'Taxi trip booked', { entrance: taxiEntrance });
      forgetPayment(payment.offer.id);
      forceReloadActiveTrips();
      const { offer, route, messageToCar, pickUpTime } = payment;
      const params = { offer, route, messageToCar, pickUpTime, tripId, bookingNumber };
      const booked = { name: TaxiStackRoute.TAXI_VIPPS_PAYMENT_SUCCESS, key: offer.id, params };
      // Navigating to another stack would leave the payment in the browser's history.
      navigation.dispatch((state) => CommonActions.reset({ ...state, index: 0, routes: [booked] }));
    },
    [navigation, taxiEntrance],
  );
}
