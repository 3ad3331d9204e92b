import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { showAlert } from '../../../components/dialogs/useAlertState';
import { useAppState } from '../../../core/lifecycle/appState';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { pollUntilDone } from '../../../core/lifecycle/pollUntilDone';
import { useIsBetweenTasks } from '../../../core/navigation/betweenTasks';
import { createSimpleStateStore } from '../../../core/session/createSimpleStateStore';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getStreetAndNumber } from '../../../travel/taxi/TaxiAddress';
import { isPaymentOver, PaymentResponseStatus, type TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { forgetPayment, useStartedPayment } from '../order/startedPayments';
import { abandonedPaymentTexts } from './abandonedPaymentTexts';
import { readPaymentStatus } from './askPaymentStatus';

/** Milliseconds. Travellers often return from Vipps before the taxi is booked. */
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

const areScreensOpen = createSimpleStateStore(false, 'phone');

/** Marks the taxi screens as open. They report the result of a payment themselves. */
export function useMarkTaxiScreensOpen(): void {
  useEffect(() => {
    areScreensOpen.set(true);
    return () => areScreensOpen.set(false);
  }, []);
}

/**
 * Polls a payment that no screen follows any more. A booked taxi shows on the home screen. A failure is reported once
 * no other task is in progress, so that nobody waits in vain.
 */
export function usePollAbandonedPayment(): void {
  const isFollowed = useSyncExternalStore(areScreensOpen.subscribe, areScreensOpen.get, areScreensOpen.get);
  const payment = useStartedPayment();
  const isAway = useAppState() === 'background';
  const canAsk = useHasInternet() && !isAway && !isFollowed;
  const offerId = canAsk ? payment?.offer.id : undefined;
  const canTell = useIsBetweenTasks();
  const tellNoTaxi = useEffectEvent((error: TaxiPaymentStatusResponse) => {
    if (!payment) return;
    const defaultText = abandonedPaymentTexts('no_taxi_comes')(getStreetAndNumber(payment.route.from));
    showAlert({ title: abandonedPaymentTexts('not_ordered'), defaultText, error });
  });
  useEffect(() => {
    if (!offerId) return;
    const { stop } = pollUntilDone({
      first: 0,
      getPause: (timesAsked) => Math.min(FIRST_PAUSE * 1.5 ** (timesAsked - 1), LONGEST_PAUSE),
      async ask(isNewest) {
        const answer = await readPaymentStatus(offerId).catch(doNothingAndReturnUndefined);
        if (!isNewest()) return true;
        if (!answer) return false;
        const isPaid = answer.status === PaymentResponseStatus.SUCCESS;
        if (!isPaid && !isPaymentOver(answer)) return false;
        const isNews = !isPaid && answer.status !== PaymentResponseStatus.CANCEL; // own cancellations aren't news
        if (isNews && !canTell) return false;
        if (isPaid) forceReloadActiveTrips();
        if (isNews) tellNoTaxi(answer);
        forgetPayment(offerId);
        return true;
      },
    });
    return stop;
  }, [offerId, canTell]);
}
