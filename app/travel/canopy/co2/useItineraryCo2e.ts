import useSWR from 'swr';
import { useUserId } from '../../../core/session/userIdAtom';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { fetchItineraryCo2e } from './co2e';

/** The emissions of a journey. In Sweden they are only shown once a feature flag is on. */
export function useItineraryCo2e(itineraryId: string, isShortLived: boolean) {
  const isInSweden = useIsAppRegionSweden();
  const isOnInSweden = useFeatureFlag('show-eco-footprint-calculation-sweden');
  const userId = useUserId(); // when it changes, the known answers are cleared, so they must be fetched again
  const isTold = !isInSweden || isOnInSweden;
  return useSWR(
    isTold ? (['co2e', itineraryId, isShortLived, userId] as const) : null,
    () => fetchItineraryCo2e(itineraryId, isShortLived),
    { suspense: false, shouldRetryOnError: false, revalidateOnFocus: false },
  );
}
