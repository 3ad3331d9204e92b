import type { createStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { SeenMoengagePushMessageIdsAtom } from './moengagePushMessages';
import { SeenPushMessageIdsStateAtom } from './ownPushMessages';

/** What one traveller has seen is new to the next. */
export function forgetSeenMessages(store: ReturnType<typeof createStore>): void {
  store.set(SeenPushMessageIdsStateAtom, RESET);
  store.set(SeenMoengagePushMessageIdsAtom, RESET);
}
