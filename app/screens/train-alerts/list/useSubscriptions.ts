import useSWR from 'swr';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { useLoginState } from '../../../core/session/loginState';
import type { SubscriptionV2 } from '../subscription/SubscriptionV2';
import { fetchSubscriptions } from '../subscription/subscriptionsApi';

const NONE: SubscriptionV2[] = [];

/**
 * The signed-in traveller's alerts. Suspends until the first response, and throws if that fails. Later visits show the
 * old list while it reloads, because another phone may have changed it.
 */
export function useSubscriptions(): SubscriptionV2[] {
  const [{ isLoggedIn }] = useLoginState();
  const key = isLoggedIn ? GlobalSWRKeys.PeriodSubscriptions : null;
  return (
    useSWR<SubscriptionV2[]>(key, fetchSubscriptions, { revalidateOnFocus: false, revalidateOnMount: true }).data ??
    NONE
  );
}
