import { useAtomValue, useStore } from 'jotai';
import { useCallback, useEffect } from 'react';
import { useUserId } from '../../../core/session/userIdAtom';
import type { PushMessage } from '../push/pushMessages';
import {
  fetchedPushMessagesAtom,
  fetchOwnMessages,
  PushMessageStateAtom,
  SeenPushMessageIdsStateAtom,
} from './ownPushMessages';

const NONE: PushMessage[] = [];

/** Returns a function that reloads the messages and resolves to whether that worked. A failure keeps the old ones. */
export function useReloadPushMessages(): () => Promise<boolean> {
  const store = useStore();
  return useCallback(async () => {
    const fetched = await fetchOwnMessages();
    if (fetched) store.set(fetchedPushMessagesAtom, fetched);
    return fetched !== undefined;
  }, [store]);
}

/** The traveller's messages. They reload for each component that uses this hook. */
export function useUnseenPushMessages() {
  const store = useStore();
  const userId = useUserId();
  const pushMessages = useAtomValue(PushMessageStateAtom);

  const reloadPushMessages = useReloadPushMessages();

  const setPushMessagesAsSeen = useCallback(() => {
    const messages = store.get(PushMessageStateAtom);
    if (messages)
      store.set(
        SeenPushMessageIdsStateAtom,
        messages.map(({ id }) => id),
      );
  }, [store]);

  useEffect(() => {
    if (userId) reloadPushMessages();
  }, [userId, reloadPushMessages]);

  return {
    seenPushMessageIds: useAtomValue(SeenPushMessageIdsStateAtom),
    pushMessages: pushMessages ?? NONE,
    hasPushMessages: pushMessages !== undefined,
    reloadPushMessages,
    setPushMessagesAsSeen,
  };
}
