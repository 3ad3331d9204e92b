import { useStore } from 'jotai';
import { useCallback, useEffect, useState } from 'react';
import { wait } from '../../../core/lifecycle/wait';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { useRetry } from '../../../core/remoteData/failedReads';
import type { PushMessage } from '../push/pushMessages';
import type { MoengagePushMessage } from './moengagePushMessages';
import { SeenPushMessageIdsStateAtom } from './ownPushMessages';
import { useMoengagePushMessages, useRefetchMoengagePushMessages } from './useMoengagePushMessages';
import { useUnseenPushMessages } from './useUnseenPushMessages';

export type AnyPushMessage = PushMessage | MoengagePushMessage;

export const isMoengagePushMessage = (message: AnyPushMessage): message is MoengagePushMessage => 'title' in message;

/** Minimum time to show the loader, in milliseconds. A brief flash would be distracting. */
const SHORTEST_LOADING = 800;
/** After this many milliseconds a failure is shown, but a late response still counts. */
const PATIENCE = 10_000;

const getTime = ({ timeSent }: AnyPushMessage) => Date.parse(timeSent) || 0;

/** State of the inbox while it is open. New messages are marked as seen, but look new until it closes. */
export function useInbox() {
  const store = useStore();
  const own = useUnseenPushMessages();
  const marketing = useMoengagePushMessages();
  const refetchMarketing = useRefetchMoengagePushMessages();
  const { reloadPushMessages, setPushMessagesAsSeen, pushMessages } = own;
  const { allMoengagePushMessages, hasMoengagePushMessages, setMoengagePushMessagesAsSeen } = marketing;
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [seenBefore, setSeenBefore] = useState<number[]>();

  const update = useCallback(async () => {
    refetchMarketing();
    const [hasLoaded] = await Promise.all([waitAtMost(reloadPushMessages(), PATIENCE), wait(SHORTEST_LOADING)]);
    setSeenBefore((former) => former ?? store.get(SeenPushMessageIdsStateAtom));
    setState(hasLoaded ? 'loaded' : 'failed');
  }, [store, refetchMarketing, reloadPushMessages]);
  const load = useCallback(() => {
    setState('loading');
    return update();
  }, [update]);

  useEffect(() => void load(), [load]);
  const hasFailed = state === 'failed' || marketing.hasFailed;
  const messages: AnyPushMessage[] = [...pushMessages, ...allMoengagePushMessages];
  // An automatic retry shows no loader while there are messages to read.
  useRetry(hasFailed, messages.length > 0 ? update : load);

  // Runs for each new list, so that messages arriving while the inbox is open are marked too.
  useEffect(() => {
    if (state === 'loaded') setPushMessagesAsSeen();
  }, [state, pushMessages, setPushMessagesAsSeen]);

  useEffect(() => {
    if (hasMoengagePushMessages) setMoengagePushMessagesAsSeen(allMoengagePushMessages);
  }, [hasMoengagePushMessages, allMoengagePushMessages, setMoengagePushMessagesAsSeen]);

  return {
    isLoading: state === 'loading',
    hasFailed,
    messages: messages.sort((a, b) => getTime(b) - getTime(a)),
    seenBefore: seenBefore ?? own.seenPushMessageIds,
    load,
  };
}
