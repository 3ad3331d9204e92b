import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { baseFetchGet, baseFetchPut } from '../../core/http/typedFetch';
import { trackLatestRequest } from '../../core/lifecycle/latestRequest';
import { useRetryCount } from '../../core/remoteData/failedReads';
import { changeOwnData } from '../../core/session/changeOwnData';
import { userIdAtom, useUserId } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../core/storage/asyncStorageWithSetSelfEffect';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { endpoints } from './loyaltyEndpoints';

const { boolean, nullable, object, string } = JsonDecoder;

const MembershipDecoder = object({ isMember: boolean }, 'MembershipDecoder');
const StoredMembershipDecoder = nullable(object({ userId: string, isMember: boolean }, 'StoredMembershipDecoder'));

/** The last known membership, stored with its traveller, so that members are also recognised offline. */
export const loyaltyConsentAtom = createAtom({
  key: GlobalStateKeys.LoyaltyConsent,
  owner: 'phone', // it holds the traveller's id
  default: null as { userId: string; isMember: boolean } | null,
  persistence: asyncStorageWithSetSelfEffect('canopy-membership', StoredMembershipDecoder),
});

/** Discards answers to requests that were sent before the last change of membership. */
const latestRequest = trackLatestRequest();
let running: { userId: string; promise: Promise<boolean> } | undefined;

/** Asks the backend; several screens that ask at once share one answer. */
export function loadLoyaltyConsent(userId: string): Promise<boolean> {
  if (running?.userId === userId) return running.promise;
  const isWanted = latestRequest.begin();
  const load = async () => {
    const { isMember } = await baseFetchGet(endpoints.membership(userId), MembershipDecoder, { patience: 20_000 });
    if (isWanted() && appStore.get(userIdAtom) === userId) appStore.set(loyaltyConsentAtom, { userId, isMember });
    return isMember;
  };
  const request = { userId, promise: load() };
  running = request;
  const forget = () => {
    if (running === request) running = undefined;
  };
  request.promise.then(forget, forget);
  return request.promise;
}

/** Joins or leaves Canopy. Rejects if the change failed, but not if the traveller has signed out meanwhile. */
export async function changeLoyaltyConsent(userId: string, isMember: boolean): Promise<void> {
  forgetAnswers();
  const outcome = await changeOwnData({
    send: () => baseFetchPut(endpoints.membership(userId), { isMember }, MembershipDecoder),
    load: () => {
      forgetAnswers();
      return loadLoyaltyConsent(userId);
    },
    isDone: (isMemberNow) => isMemberNow === isMember,
  });
  if (outcome.type === 'left') return;
  if (outcome.type !== 'done') throw outcome.error;
  forgetAnswers();
  appStore.set(loyaltyConsentAtom, { userId, isMember });
}

function forgetAnswers(): void {
  latestRequest.end();
  running = undefined;
}

/** Whether the traveller is a member of Canopy; undefined until that is known. */
export function useLoyaltyConsent(): boolean | undefined {
  const userId = useUserId();
  const attempt = useRetryCount();
  const known = useAtomValue(loyaltyConsentAtom);
  // Asks again when the app or the network returns.
  useEffect(() => {
    if (userId) loadLoyaltyConsent(userId).catch(doNothingAndReturnUndefined);
  }, [userId, attempt]);
  return userId && known?.userId === userId ? known.isMember : undefined;
}
