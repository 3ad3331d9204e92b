import useSWR from 'swr';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { useUserId } from '../../../core/session/userIdAtom';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';

/** Imported lazily: only holders of ID tickets need the code for tokens. */
const ask = async () => (await import('./canAbtBeInspected')).canAbtBeInspected();

/** False until the backend has answered. */
export function useAbtCanBeInspected(): boolean {
  const isOn = useFeatureFlag('use-id-tickets-in-app');
  const userId = useUserId();
  const { data } = useSWR([GlobalSWRKeys.IdTicketRemoteTokens, userId, isOn], () => (isOn ? ask() : false), {
    suspense: false,
    revalidateOnMount: true,
  });
  return data ?? false;
}
