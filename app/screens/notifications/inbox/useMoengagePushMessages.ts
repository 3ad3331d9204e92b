import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { hasValue } from '../../../core/remoteData/LocalLoadable';
import { updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched } from '../../../core/remoteData/lastFetched';
import { useUserId } from '../../../core/session/userIdAtom';
import { useLoadable } from '../../../core/state/useLoadable';
import {
  lastMoengageMessagesAtom,
  type MoengagePushMessage,
  MoengagePushMessagesLastFetchedAtom,
  MoengagePushMessagesSelector,
  SeenMoengagePushMessageIdsAtom,
} from './moengagePushMessages';

const NONE: MoengagePushMessage[] = [];

/** The messages of the marketing service. What has come once stays while they load again. */
export function useMoengagePushMessages() {
  const userId = useUserId();
  const inbox = useLoadable(MoengagePushMessagesSelector);
  const { loaded } = useAtomValue(lastMoengageMessagesAtom);
  const [seenMoengagePushMessageIds, setSeenIds] = useAtom(SeenMoengagePushMessageIdsAtom);
  const former = loaded?.userId === userId ? loaded?.messages : undefined;
  const messages = hasValue(inbox) ? inbox.contents.messages : former;
  return {
    seenMoengagePushMessageIds,
    allMoengagePushMessages: messages ?? NONE,
    hasMoengagePushMessages: messages !== undefined,
    hasFailed: hasValue(inbox) && inbox.contents.hasFailed,
    setMoengagePushMessagesAsSeen: useCallback(
      (seen: MoengagePushMessage[]) => setSeenIds(seen.map(({ id }) => id)),
      [setSeenIds],
    ),
    hasUnseenMoengagePushMessages: messages?.some(({ id }) => !seenMoengagePushMessageIds.includes(id)) ?? false,
  };
}

const SECONDS_BETWEEN_FETCHES = 3;

/** Gives a function that loads them again, unless that was done only just now. */
export function useRefetchMoengagePushMessages(): () => void {
  const setLastFetched = useSetAtom(MoengagePushMessagesLastFetchedAtom);
  return useCallback(
    () =>
      setLastFetched((last) =>
        updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched(last, 'seconds', SECONDS_BETWEEN_FETCHES),
      ),
    [setLastFetched],
  );
}
