import { lazy, Suspense, useEffect, useState } from 'react';
import { useUserId } from '../../../core/session/userIdAtom';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';
import { fetchMissingRating } from './fetchMissingRating';

const UnratedTaxiTripModal = lazy(() =>
  import('./UnratedTaxiTripModal').then((file) => ({ default: file.UnratedTaxiTripModal })),
);

/** At the start of the app: asks whoever has lately taken a taxi how the ride was. */
export function UnratedTaxiTripContainer() {
  const userId = useUserId();
  const [found, setFound] = useState<{ userId: string; missingRating: TaxiRatingDetails }>();
  const [isChecked, setIsChecked] = useState(false);
  useEffect(() => {
    if (!userId || isChecked) return;
    setIsChecked(true);
    fetchMissingRating().then((missingRating) => missingRating && setFound({ userId, missingRating }));
  }, [userId, isChecked]);
  if (!found || found.userId !== userId) return null;
  return (
    <Suspense fallback={null}>
      <UnratedTaxiTripModal missingRating={found.missingRating} />
    </Suspense>
  );
}
