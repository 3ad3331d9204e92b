import { atom } from 'jotai';
import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import { TravellersKeys } from '../../../core/storage/travellersKeys';
import { fetchPushMessages, type PushMessage } from '../push/pushMessages';

/** The last loaded messages and their traveller. */
export const fetchedPushMessagesAtom = createAtom<{ userId: string; messages: PushMessage[] } | null>({
  key: GlobalStateKeys.PushMessageStateAtom,
  owner: 'traveller',
  default: null,
});

/** The current traveller's messages; undefined until loaded. */
export const PushMessageStateAtom = atom((get) => {
  const fetched = get(fetchedPushMessagesAtom);
  return fetched && fetched.userId === get(userIdAtom) ? fetched.messages : undefined;
});

export const SeenPushMessageIdsStateAtom = createAtom<number[]>({
  key: GlobalStateKeys.SeenPushMessageIdsStateAtom,
  owner: 'traveller',
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    TravellersKeys.SeenMessages,
    JsonDecoder.array(JsonDecoder.number, 'seenMessagesDecoder'),
    true,
  ),
});

interface Load {
  userId: string;
  startedAt: number;
  messages: Promise<PushMessage[]>;
}

/** After this many milliseconds, a running request counts as stuck and is no longer shared. */
const JOINED_FOR = 5000;

let running: Load | undefined;

/** Shares a running request, because several components load the messages at start-up. */
function fetchOnce(userId: string): Promise<PushMessage[]> {
  if (running?.userId === userId && Date.now() - running.startedAt < JOINED_FOR) return running.messages;
  const load: Load = { userId, startedAt: Date.now(), messages: fetchPushMessages(userId) };
  running = load;
  const end = () => {
    if (running === load) running = undefined;
  };
  load.messages.then(end, end);
  return load.messages;
}

/** Undefined if the request fails or another traveller has signed in during it. */
export async function fetchOwnMessages(): Promise<{ userId: string; messages: PushMessage[] } | undefined> {
  const userId = appStore.get(userIdAtom);
  if (!userId) return undefined;
  const isStillThere = createSameTravellerCheck();
  try {
    const messages = await fetchOnce(userId);
    return isStillThere() ? { userId, messages } : undefined;
  } catch {
    return undefined;
  }
}
