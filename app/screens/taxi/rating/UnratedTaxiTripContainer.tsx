import { lazy, Suspense, useEffect, useState } from 'react';
import { useIsBetweenTasks } from '../../../core/navigation/betweenTasks';
import { useUserId } from '../../../core/session/userIdAtom';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';
import { fetchMissingRating } from './fetchMissingRating';

const UnratedTaxiTripModal = lazy(() =>
  import('./UnratedTaxiTripModal').then((file) => ({ default: file.UnratedTaxiTripModal })),
);

/**
 * Asks for a rating of a recent taxi ride at start-up. Looks it up only while no other task is open, because the
 * traveller may be rating the ride there.
 */
export function UnratedTaxiTripContainer() {
  const userId = useUserId();
  const [found, setFound] = useState<{ userId: string; missingRating: TaxiRatingDetails | undefined }>();
  const canLook = useIsBetweenTasks() && !found;
  useEffect(() => {
    if (!userId || !canLook) return;
    let isCurrent = true;
    fetchMissingRating().then((missingRating) => isCurrent && setFound({ userId, missingRating }));
    return () => {
      isCurrent = false;
    };
  }, [userId, canLook]);
  if (!found?.missingRating || found.userId !== userId) return null;
  return (
    <Suspense fallback={null}>
      <UnratedTaxiTripModal missingRating={found.missingRating} />
    </Suspense>
  );
}
