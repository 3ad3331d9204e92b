import { atom } from 'jotai';
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import type { LastFetched } from '../../../core/remoteData/lastFetched';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import { TravellersKeys } from '../../../core/storage/travellersKeys';
import { marketing } from '../../../platform/marketing';

const { array, object, string } = JsonDecoder;

const MoengageMessageDecoder = object(
  { campaignId: string, receivedTime: string, text: object({ title: string, message: string }, 'TextDecoder') },
  'MoengageMessageDecoder',
);

const MoengagePushMessagesResponseDecoder = object(
  { messages: array(MoengageMessageDecoder, 'MoengageMessagesDecoder') },
  'MoengagePushMessagesResponseDecoder',
);

/** A message from the marketing service's inbox. */
export interface MoengagePushMessage {
  /** Id of the message's campaign. */
  id: string;
  title: string;
  message: string;
  timeSent: string;
}

const toPushMessage = ({ campaignId, receivedTime, text }: DecodedValue<typeof MoengageMessageDecoder>) => ({
  id: campaignId,
  ...text,
  timeSent: receivedTime,
});

/** Rejects if the messages can't be loaded, which isn't the same as an empty inbox. */
export async function fetchMoengagePushMessages(): Promise<MoengagePushMessage[]> {
  try {
    const answer = await marketing.fetchAllMessages();
    return (await MoengagePushMessagesResponseDecoder.decodeToPromise(answer)).messages.map(toPushMessage);
  } catch (error) {
    remoteLogger.error(LogSource.PUSH, 'Could not fetch push messages from Moengage', error);
    throw error;
  }
}

export const SeenMoengagePushMessageIdsAtom = createAtom<string[]>({
  key: GlobalStateKeys.SeenMoengagePushMessageIdsAtom,
  owner: 'traveller',
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    TravellersKeys.SeenMoengageMessages,
    array(string, 'seenMoengageMessagesDecoder'),
    true,
  ),
});

/** Changing this value reloads the messages. */
export const MoengagePushMessagesLastFetchedAtom = createAtom<LastFetched>({
  key: GlobalStateKeys.MoengagePushMessagesLastFetchedAtom,
  owner: 'phone',
  default: null,
});

/** The last loaded messages and their traveller. The object is mutable, one for each store. */
export const lastMoengageMessagesAtom = atom(
  () => ({}) as { loaded?: { userId: string; messages: MoengagePushMessage[] } },
);

interface MoengageInbox {
  /** Messages of the last successful request; undefined before that. */
  messages: MoengagePushMessage[] | undefined;
  hasFailed: boolean;
}

export const MoengagePushMessagesSelector = atom(async (get): Promise<MoengageInbox> => {
  const userId = get(userIdAtom);
  const last = get(lastMoengageMessagesAtom);
  get(MoengagePushMessagesLastFetchedAtom);
  if (!userId) return { messages: undefined, hasFailed: false };
  try {
    const messages = await fetchMoengagePushMessages();
    last.loaded = { userId, messages };
    return { messages, hasFailed: false };
  } catch {
    return { messages: last.loaded?.userId === userId ? last.loaded.messages : undefined, hasFailed: true };
  }
});
MoengagePushMessagesSelector.debugLabel = GlobalStateKeys.MoengagePushMessagesSelector;
