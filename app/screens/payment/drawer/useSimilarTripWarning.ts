import { useRef, useState } from 'react';
import { useOpenCount } from '../../../components/dialogs/useOpenCount';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import type { OrderToPay } from '../../../travel/orders/keptOrders';
import { getSimilarTrips } from '../api/paymentApi';
import { findEarlierPurchase } from '../outcome/followKeptOrders';

/** Why to warn: a similar trip is paid, the next season ticket is bought, or an earlier payment is still open. */
export type SimilarTripReason = 'paid' | 'renewed' | 'open';

/** Warns a traveller who is about to buy a similar trip again, once for each drawer. */
export function useSimilarTripWarning(order: OrderToPay, isVisible = true) {
  const isWarningOn = useFeatureFlag('show-similar-trip-warning-in-salgsapp');
  const [isOpen, setIsOpen] = useState(false);
  const [reason, setReason] = useState<SimilarTripReason>('paid');
  const isDismissed = useRef(false);
  const opening = useOpenCount(isVisible);
  const latestOpening = useLatestValue(isVisible ? opening : undefined);

  const findReason = async (): Promise<SimilarTripReason | undefined> => {
    const earlier = await findEarlierPurchase(order);
    if (earlier || !isWarningOn) return earlier;
    return (await getSimilarTrips(order.orderId)).length > 0 ? 'paid' : undefined;
  };
  return {
    isOpen,
    reason,
    close: () => setIsOpen(false),
    dismiss() {
      isDismissed.current = true;
      setIsOpen(false);
    },
    /** Whether the payment may go on; if not, the warning is on screen. */
    async check(): Promise<boolean> {
      const asked = latestOpening.current;
      try {
        const found = await findReason();
        if (!found || isDismissed.current) return true;
        // The traveller has closed the payment in the meantime, so there is nothing left to ask.
        if (latestOpening.current !== asked) return false;
        setReason(found);
        setIsOpen(true);
        return false;
      } catch (error) {
        remoteLogger.warn(LogSource.PAYMENT, 'failed to check similar trips', error);
        return true;
      }
    },
  };
}

export type SimilarTripWarning = ReturnType<typeof useSimilarTripWarning>;
