import { atom } from 'jotai';
import { inTimeOrFail } from '../../../core/lifecycle/inTime';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { rememberTraveller } from '../../../core/session/rememberTraveller';
import { appStore } from '../../../core/state/appStore';

/** Milliseconds for all the questions of one search. */
const PATIENCE = 30_000;

export interface ProductSearchOptions<Answer> {
  /** Asks for one choice of the traveller. A ticket that begins now does so whenever that is asked. */
  search: () => Promise<Answer>;
  noProductsText: string;
  /** Milliseconds for which an answer is good enough for an order. One that says when the ticket begins ages fast. */
  lifetime?: number;
}

/** What the seller answers to one choice of the traveller. It goes with the purchase from the search to the order. */
export function createProductSearch<Answer extends { products: readonly unknown[] }>({
  search,
  noProductsText,
  lifetime = 60_000,
}: ProductSearchOptions<Answer>) {
  const loadableAtom = atom<LocalLoadable<Answer>>({ state: 'loading' });
  /**
   * The newest question, unless it has failed or found nothing. Its answer is for who asked: whoever signs in may have earned a
   * discount.
   */
  let last: { answer: Promise<Answer>; time: number; isForTraveller: () => boolean } | undefined;

  const ask = (): Promise<Answer> => {
    const answer = inTimeOrFail(search(), PATIENCE, 'There is no answer to the search');
    const asked = { answer, time: Date.now(), isForTraveller: rememberTraveller() };
    last = asked;
    answer.then(
      (content) => {
        if (last !== asked) return;
        if (content.products.length === 0) last = undefined;
        appStore.set(loadableAtom, { state: 'hasValue', content });
      },
      (content) => {
        if (last !== asked) return;
        last = undefined;
        appStore.set(loadableAtom, { state: 'hasError', content });
      },
    );
    return answer;
  };
  const getLast = (age: number) => (last?.isForTraveller() && Date.now() - last.time < age ? last.answer : undefined);
  /** Asks anew when somebody else has signed in before the answer came. */
  const getProducts = async (age: number): Promise<Answer> => {
    const isSameTraveller = rememberTraveller();
    const answer = await (getLast(age) ?? ask());
    if (!isSameTraveller()) return getProducts(age);
    if (answer.products.length === 0) throw { json: { message: noProductsText } };
    return answer;
  };

  return {
    loadableAtom,
    noProductsText,
    isFresh: (age: number): boolean => getLast(age) !== undefined,
    searchAgain(): void {
      appStore.set(loadableAtom, { state: 'loading' });
      ask().catch(() => {}); // it is on the screen
    },
    /** For the moment of the order. */
    getFreshAnswer: (): Promise<Answer> => getProducts(lifetime),
    /** For an order that is refused because the seller doesn't know the last answer any more. */
    getNewAnswer: (): Promise<Answer> => getProducts(0),
  };
}

export type ProductSearch<Answer extends { products: readonly unknown[] }> = ReturnType<
  typeof createProductSearch<Answer>
>;
