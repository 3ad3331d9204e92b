import { atom } from 'jotai';
import { inTime } from '../../../core/lifecycle/inTime';
import { createNewest } from '../../../core/lifecycle/newest';
import { appStore } from '../../../core/state/appStore';
import type { Loadable } from '../../../core/state/useLoadable';
import type { Question } from './addMissing';
import { createQuestions } from './questions';

interface Kind<Contents, Answer> {
  none: Contents;
  ask(userId: string): Promise<Answer>;
  /** Makes of an answer what is shown, given what was known before. */
  complete(answer: Answer, known: Contents, question: Question): Contents;
  /** Has the phone remember it. */
  keep(contents: Contents, userId: string): void;
  /** What the phone has kept of that traveller, if anything. */
  remember(userId: string): Promise<Contents | undefined>;
  /** Out of what the phone has kept, of all travellers. */
  leaveOut(getRest: (contents: Contents) => Contents): void;
}

/** What the app shows of one kind, until there is something else to show. */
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
 * What the traveller holds of one kind, from whichever knows it first: the phone, which remembers the last answer, or the
 * backend. Without an answer, what is shown stays. One for somebody who has left is for nobody.
 */
export function createHoldings<Contents, Answer>(kind: Kind<Contents, Answer>) {
  const shown = createShown(kind.none);
  const questions = createQuestions();
  /** What was read on the phone before the newest of these is another traveller's, or out of date. */
  const copies = createNewest();
  /** Who is signed in. */
  let holder: { userId: string } | undefined;
  /** Shows their newest answer, completed by what was known before. */
  let showAnswer: ((known: Contents) => void) | undefined;

  async function showRemembered(userId: string): Promise<void> {
    const isStillTrue = copies.join();
    const contents = await kind.remember(userId).catch(() => undefined);
    if (!contents || !isStillTrue()) return;
    if (!shown.get()) shown.show(contents);
    else showAnswer?.(contents); // a slow phone: the answer came first, and may lack what still holds
  }

  /** Forced by whoever knows of a change: an answer that is on its way may miss it, and counts only until the next. */
  function load(isForced: boolean): void {
    const asker = holder;
    if (!asker || (questions.isAsking() && !isForced)) return;
    const question = { askedAt: Date.now(), askAgain: () => holder === asker && load(false) };
    if (!shown.get()) shown.set({ state: 'loading' });
    // Each time: a phone that was locked when the app began can tell later.
    const remembering = shown.get() ? undefined : showRemembered(asker.userId);
    questions.ask({
      // An answer may lack what the phone remembers, and in a tunnel the request fails before that is read.
      fetch: () => kind.ask(asker.userId).finally(() => shown.get() ?? (remembering && inTime(remembering))),
      take(answer) {
        showAnswer = (known) => {
          const contents = kind.complete(answer, known, question);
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
    questions.end();
    copies.begin();
    shown.set(userId ? { state: 'loading' } : { state: 'hasValue', contents: kind.none });
    load(true);
  }

  /** For what was given up here. What is on its way, from the backend or the phone, may still hold it. */
  function takeAway(getRest: (contents: Contents) => Contents): void {
    showAnswer = undefined;
    questions.end();
    copies.begin();
    kind.leaveOut(getRest); // whoever held it may have signed out meanwhile
    const known = shown.get();
    if (known) {
      const rest = getRest(known);
      shown.show(rest);
      if (holder) kind.keep(rest, holder.userId);
    } else load(true);
  }

  return { loadableAtom: shown.loadableAtom, remoteStateAtom: questions.stateAtom, load, changeTraveller, takeAway };
}
