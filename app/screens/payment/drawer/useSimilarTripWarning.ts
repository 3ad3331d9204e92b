import { useRef, useState } from 'react';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { getSimilarTrips } from '../api/paymentApi';

/** Warns a traveller who already holds a similar trip, once for each drawer. */
export function useSimilarTripWarning(orderId: string) {
  const isWarningOn = useFeatureFlag('show-similar-trip-warning-in-salgsapp');
  const [isOpen, setIsOpen] = useState(false);
  const isDismissed = useRef(false);
  return {
    isOpen,
    close: () => setIsOpen(false),
    dismiss() {
      isDismissed.current = true;
      setIsOpen(false);
    },
    /** Whether the payment may go on; if not, the warning is on screen. */
    async check(): Promise<boolean> {
      if (!isWarningOn) return true;
      try {
        const similarTrips = await getSimilarTrips(orderId);
        const shouldWarn = similarTrips.length > 0 && !isDismissed.current;
        if (shouldWarn) setIsOpen(true);
        return !shouldWarn;
      } catch (error) {
        remoteLogger.warn(LogSource.PAYMENT, 'failed to check similar trips', error);
        return true;
      }
    },
  };
}

export type SimilarTripWarning = ReturnType<typeof useSimilarTripWarning>;
