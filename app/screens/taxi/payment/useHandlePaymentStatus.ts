import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import {
  isPaymentOver,
  NOT_STARTED,
  PaymentErrorCause,
  PaymentResponseStatus,
  type TaxiPaymentStatusResponse,
} from '../../../travel/taxi/taxiPayment';
import { useTaxiEntranceLastUsed } from '../../../travel/taxi/useTaxiEntranceLastUsed';
import { forgetPayment, type StartedPayment } from '../order/startedPayments';
import { taxiPaymentTexts } from './taxiPaymentTexts';
import { useCompletePayment } from './useCompletePayment';

const events = createAnalyticsEvents(
  'TAXI_VIPPS_PAYMENT_FAILURE',
  'TAXI_VIPPS_PAYMENT_COULD_NOT_ACCEPT',
  'TAXI_VIPPS_PAYMENT_CANCELED',
);

/** Opens the screen that fits the payment's status. An unknown status counts as still in progress. */
export function useHandlePaymentStatus(payment: StartedPayment) {
  const navigation = useNavigation();
  const { taxiEntrance: entrance } = useTaxiEntranceLastUsed();
  const completePayment = useCompletePayment();

  const showCancelled = (header: string) =>
    navigation.navigate(TaxiStackRoute.TAXI_VIPPS_PAYMENT_CANCELLED, { header });

  return (answer: TaxiPaymentStatusResponse): void => {
    const { status, errorCause } = answer;
    // A cancelled payment can still be approved, so it is kept.
    if (isPaymentOver(answer) && status !== PaymentResponseStatus.CANCEL) forgetPayment(payment.offer.id);
    if (status === PaymentResponseStatus.SUCCESS) {
      completePayment(payment, answer);
    } else if (status === PaymentResponseStatus.CANCEL) {
      events.TAXI_VIPPS_PAYMENT_CANCELED();
      remoteLogger.info(LogSource.TAXI, 'Taxi vipps payment canceled', { entrance });
      showCancelled(taxiPaymentTexts('paymentCancelledHeader'));
    } else if (status === NOT_STARTED || errorCause === PaymentErrorCause.VIPPS) {
      events.TAXI_VIPPS_PAYMENT_FAILURE();
      remoteLogger.info(LogSource.TAXI, 'Taxi vipps payment error', { entrance });
      showCancelled(taxiPaymentTexts('paymentErrorHeader'));
    } else if (errorCause === PaymentErrorCause.COULD_NOT_ACCEPT_TRIP) {
      events.TAXI_VIPPS_PAYMENT_COULD_NOT_ACCEPT();
      remoteLogger.info(LogSource.TAXI, 'Taxi vipps payment could not be accepted', { entrance });
      navigation.navigate(TaxiStackRoute.TAXI_VIPPS_PAYMENT_ERROR, { offer: payment.offer });
    }
  };
}
