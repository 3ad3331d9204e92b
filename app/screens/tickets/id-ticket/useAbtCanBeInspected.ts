import useSWR from 'swr';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { useUserId } from '../../../core/session/userIdAtom';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';

/** The code for tokens loads only where somebody holds an ID ticket. */
const ask = async () => (await import('./canAbtBeInspected')).canAbtBeInspected();

/** False until it is known. */
export function useAbtCanBeInspected(): boolean {
  const isOn = useFeatureFlag('use-id-tickets-in-app');
  const userId = useUserId();
  const { data } = useSWR([GlobalSWRKeys.IdTicketRemoteTokens, userId, isOn], () => (isOn ? ask() : false), {
    suspense: false,
    revalidateOnMount: true,
  });
  return data ?? false;
}
