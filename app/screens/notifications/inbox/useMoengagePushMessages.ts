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

/** Messages of the marketing service. The old ones stay visible while they reload. */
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

/** Returns a function that reloads the messages, at most once every few seconds. */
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
