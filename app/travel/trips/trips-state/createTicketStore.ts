import { atom } from 'jotai';
import { trackLatestRequest } from '../../../core/lifecycle/latestRequest';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { appStore } from '../../../core/state/appStore';
import type { Loadable } from '../../../core/state/useLoadable';
import { createRepeatableRequest } from './createRepeatableRequest';
import type { AnsweredRequest } from './keepMissingTickets';

interface Kind<Contents, Answer> {
  none: Contents;
  ask(userId: string): Promise<Answer>;
  /** Combines an answer with the known data into what is shown. */
  complete(answer: Answer, known: Contents, request: AnsweredRequest): Contents;
  /** Stores the data on the phone. */
  keep(contents: Contents, userId: string): void;
  /** Reads the traveller's stored data. */
  remember(userId: string): Promise<Contents | undefined>;
  /** Removes items from the stored data of all travellers. */
  leaveOut(getRest: (contents: Contents) => Contents): void;
}

/** The data that the app currently shows. */
function createShown<Contents>(none: Contents) {
  const loadableAtom = atom<Loadable<Contents>>({ state: 'hasValue', contents: none });
  const set = (loadable: Loadable<Contents>) => appStore.set(loadableAtom, loadable);
  const get = (): Contents | undefined => {
    const loadable = appStore.get(loadableAtom);
    return loadable.state === 'hasValue' ? loadable.contents : undefined;
  };
  return { loadableAtom, set, get, show: (contents: Contents) => set({ state: 'hasValue', contents }) };
}

/**
 * The traveller's tickets of one kind. Shows whatever comes first, the data stored on the phone or the backend's
 * answer. If a request fails, the shown data stays. Answers for a traveller who has signed out are ignored.
 */
export function createTicketStore<Contents, Answer>(kind: Kind<Contents, Answer>) {
  const shown = createShown(kind.none);
  const requests = createRepeatableRequest();
  /** Marks stored data as outdated when it was read before a removal or a change of traveller. */
  const copies = trackLatestRequest();
  /** The signed-in traveller. */
  let holder: { userId: string } | undefined;
  /** Shows the latest answer again, combined with other known data. */
  let showAnswer: ((known: Contents) => void) | undefined;

  async function showRemembered(userId: string): Promise<void> {
    const isStillTrue = copies.join();
    const contents = await kind.remember(userId).catch(() => undefined);
    if (!contents || !isStillTrue()) return;
    if (!shown.get()) shown.show(contents);
    else showAnswer?.(contents); // the answer came before the stored data, and may lack tickets that are still valid
  }

  /** `isForced` also sends a request while another is running, whose answer may not have the latest change. */
  function load(isForced: boolean): void {
    const asker = holder;
    if (!asker || (requests.isAsking() && !isForced)) return;
    const request = { askedAt: Date.now(), askAgain: () => holder === asker && load(false) };
    if (!shown.get()) shown.set({ state: 'loading' });
    // At each load, because a locked phone can't read the stored data.
    const remembering = shown.get() ? undefined : showRemembered(asker.userId);
    requests.ask({
      // Waits for the stored data: the answer may need it to be complete, and offline it is all there is.
      fetch: () => kind.ask(asker.userId).finally(() => shown.get() ?? (remembering && waitAtMost(remembering))),
      take(answer) {
        showAnswer = (known) => {
          const contents = kind.complete(answer, known, request);
          shown.show(contents);
          kind.keep(contents, asker.userId);
        };
        showAnswer(shown.get() ?? kind.none);
      },
      fail(error) {
        if (!shown.get()) shown.set({ state: 'hasError', contents: error });
      },
    });
  }

  function changeTraveller(userId: string | null): void {
    if (userId === (holder?.userId ?? null)) return;
    holder = userId ? { userId } : undefined;
    showAnswer = undefined;
    requests.end();
    copies.begin();
    shown.set(userId ? { state: 'loading' } : { state: 'hasValue', contents: kind.none });
    load(true);
  }

  /** For what was cancelled in the app. Answers on their way are ignored, as they may still contain it. */
  function takeAway(getRest: (contents: Contents) => Contents): void {
    showAnswer = undefined;
    requests.end();
    copies.begin();
    kind.leaveOut(getRest); // for all travellers, as its owner may have signed out meanwhile
    const known = shown.get();
    if (known) {
      const rest = getRest(known);
      shown.show(rest);
      if (holder) kind.keep(rest, holder.userId);
    } else load(true);
  }

  return { loadableAtom: shown.loadableAtom, remoteStateAtom: requests.stateAtom, load, changeTraveller, takeAway };
}
