import useSWR from 'swr';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { useLoginState } from '../../../core/session/loginState';
import type { SubscriptionV2 } from '../subscription/SubscriptionV2';
import { fetchSubscriptions } from '../subscription/subscriptionsApi';

const NONE: SubscriptionV2[] = [];

/**
 * The alerts of whoever is signed in. Waits for the first answer and throws when there is none; later visits show the list that is
 * there until the newest has come, since another phone can change it, too.
 */
export function useSubscriptions(): SubscriptionV2[] {
  const [{ isLoggedIn }] = useLoginState();
  const key = isLoggedIn ? GlobalSWRKeys.PeriodSubscriptions : null;
  return (
    useSWR<SubscriptionV2[]>(key, fetchSubscriptions, { revalidateOnFocus: false, revalidateOnMount: true }).data ??
    NONE
  );
}
