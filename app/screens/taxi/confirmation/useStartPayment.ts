import moment from 'moment-timezone';
import { useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { isDevEnvironment } from '../../../core/device/appVersion';
import { createUnsentCheck } from '../../../core/http/createUnsentCheck';
import { isRefusal } from '../../../core/http/TavoError';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { useUserProfile } from '../../../core/session/loginState';
import { canOpenVipps } from '../../../core/vipps/vippsLinks';
import { initiateVippsPayment } from '../../../travel/taxi/taxiApi';
import {
  isPaymentOver,
  NOT_STARTED,
  PaymentResponseStatus,
  type TaxiPaymentStatusResponse,
} from '../../../travel/taxi/taxiPayment';
import { showInstallAppAlert } from '../../payment/perform/vippsInstallAlert';
import { saveRecentSearches } from '../addresses/recentSearches';
import { validatePhoneNumber } from '../order/phoneNumbers';
import { forgetPayment, keepPayment, type StartedPayment, useStartedPayment } from '../order/startedPayments';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { askPaymentStatus } from '../payment/askPaymentStatus';
import { useCompletePayment } from '../payment/useCompletePayment';
import { useNewOrderGuard } from '../payment/useNewOrderGuard';
import { taxiConfirmationTexts } from './taxiConfirmationTexts';

const events = createAnalyticsEvents('TAXI_PAY_WITH_VIPPS', 'TAXI_DID_MESSAGE_DRIVER');

/** Reasons why a payment can't start, each explained in a dialog. */
export type PaymentObstacle = 'expired' | 'phone-number' | 'not-started' | 'no-answer';

/** Checks for obstacles, then starts the payment. */
export function useStartPayment({ offer, route, pickUpTime }: Omit<StartedPayment, 'messageToCar'>) {
  const navigation = useNavigation();
  const [user] = useUserProfile();
  const { messageToCar } = useTaxiContext();
  const { isFreeToOrder, earlierOrder, forgetEarlierOrder } = useNewOrderGuard();
  /** Then an earlier press may have started the payment, whatever becomes of this one. */
  const hasTriedBefore = useStartedPayment()?.offer.id === offer.id;
  const completePayment = useCompletePayment();
  const { showAlert } = useAlertState();
  const { isBusy, run } = useOneAtATime();
  const [obstacle, setObstacle] = useState<PaymentObstacle>();

  const findObstacle = async (): Promise<PaymentObstacle | 'no-vipps' | undefined> => {
    if (moment(offer.timeOfExpiration).isBefore(moment())) return 'expired';
    events.TAXI_PAY_WITH_VIPPS();
    const hasVipps = await canOpenVipps();
    if (!user?.cellphone || !validatePhoneNumber(user.cellphone)) return 'phone-number';
    return hasVipps || isDevEnvironment() ? undefined : 'no-vipps';
  };

  const start = async () => {
    const payment: StartedPayment = { offer, route, pickUpTime, messageToCar };
    if (messageToCar) events.TAXI_DID_MESSAGE_DRIVER();
    keepPayment(payment);
    const isSame = createSameTravellerCheck();
    const isStillThere = () => isSame() && navigation.isFocused();
    const isUnsent = createUnsentCheck();
    try {
      const { redirectUrl } = await initiateVippsPayment({ offerId: offer.id, messageToDriver: messageToCar });
      if (!isStillThere()) return; // the payment is stored for its traveller, and checked before their next order
      await saveRecentSearches({ pickUp: route.from, dropOff: route.to });
      navigation.navigate(TaxiStackRoute.TAXI_VIPPS_PAYMENT_LOADING, { ...payment, vippsUrl: redirectUrl });
    } catch (error) {
      if (!isStillThere()) return;
      if (!hasTriedBefore && isUnsent(error)) {
        forgetPayment(offer.id);
        return showAlert({ defaultText: taxiConfirmationTexts('nothing_ordered_offline'), error });
      }
      const isSurelyRefused = !hasTriedBefore && isRefusal(error);
      const answer = isSurelyRefused ? { status: NOT_STARTED } : await askPaymentStatus(offer.id);
      if (isStillThere()) handleLostStart(payment, answer);
    }
  };

  /** The payment may have started although the request failed. Paying again continues the same payment. */
  const handleLostStart = (payment: StartedPayment, answer?: TaxiPaymentStatusResponse) => {
    if (answer?.status === PaymentResponseStatus.SUCCESS) return completePayment(payment, answer);
    if (!answer) return navigation.navigate(TaxiStackRoute.TAXI_VIPPS_PAYMENT_LOADING, payment);
    if (!isPaymentOver(answer)) return setObstacle('no-answer');
    forgetPayment(offer.id);
    setObstacle('not-started');
  };

  const pay = () =>
    run(async () => {
      const found = await findObstacle();
      if (found === 'no-vipps') showInstallAppAlert();
      else if (found) setObstacle(found);
      else if (await isFreeToOrder(offer.id)) await start();
    });

  return { pay, isBusy, obstacle, clearObstacle: () => setObstacle(undefined), earlierOrder, forgetEarlierOrder };
}
