import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { showAlert } from '../../../components/dialogs/useAlertState';
import { useAppState } from '../../../core/lifecycle/appState';
import { askUntil } from '../../../core/lifecycle/askUntil';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { useIsBetweenTasks } from '../../../core/navigation/betweenTasks';
import { createSimpleStateStore } from '../../../core/session/createSimpleStateStore';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getStreetAndNumber } from '../../../travel/taxi/TaxiAddress';
import { isPaymentOver, PaymentResponseStatus, type TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { forgetPayment, useStartedPayment } from '../order/startedPayments';
import { readPaymentStatus } from './askPaymentStatus';
import { leftPaymentTexts } from './leftPaymentTexts';

/** Milliseconds. Whoever comes back from Vipps is often there before the taxi is booked. */
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

const areScreensOpen = createSimpleStateStore(false, 'phone');

/** For as long as the taxi's own screens are open. There the traveller is told of each payment. */
export function useTaxiScreensOpen(): void {
  useEffect(() => {
    areScreensOpen.set(true);
    return () => areScreensOpen.set(false);
  }, []);
}

/**
 * Asks how a payment stands that no screen follows any more, since the app was ended or the traveller has gone elsewhere, until
 * it is over; then it is forgotten. A taxi that is ordered shows at home. Nobody waits in vain for one that isn't: they are told
 * as soon as that covers nothing else.
 */
export function useLeftPayment(): void {
  const isFollowed = useSyncExternalStore(areScreensOpen.subscribe, areScreensOpen.get, areScreensOpen.get);
  const payment = useStartedPayment();
  const isAway = useAppState() === 'background';
  const canAsk = useHasInternet() && !isAway && !isFollowed;
  const offerId = canAsk ? payment?.offer.id : undefined;
  const canTell = useIsBetweenTasks();
  const tellNoTaxi = useEffectEvent((error: TaxiPaymentStatusResponse) => {
    if (!payment) return;
    const defaultText = leftPaymentTexts('no_taxi_comes')(getStreetAndNumber(payment.route.from));
    showAlert({ title: leftPaymentTexts('not_ordered'), defaultText, error });
  });
  useEffect(() => {
    if (!offerId) return;
    const { stop } = askUntil({
      first: 0,
      getPause: (timesAsked) => Math.min(FIRST_PAUSE * 1.5 ** (timesAsked - 1), LONGEST_PAUSE),
      async ask(isNewest) {
        const answer = await readPaymentStatus(offerId).catch(doNothingAndReturnUndefined);
        if (!isNewest()) return true;
        if (!answer) return false;
        const isPaid = answer.status === PaymentResponseStatus.SUCCESS;
        if (!isPaid && !isPaymentOver(answer)) return false;
        const isNews = !isPaid && answer.status !== PaymentResponseStatus.CANCEL; // who cancels knows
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
