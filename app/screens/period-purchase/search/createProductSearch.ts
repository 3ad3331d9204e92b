import { atom } from 'jotai';
import { withTimeout } from '../../../core/lifecycle/waitAtMost';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { appStore } from '../../../core/state/appStore';

/** Milliseconds for all requests of one search. */
const PATIENCE = 30_000;

export interface ProductSearchOptions<Answer> {
  /** Searches for one choice of the traveller. If the ticket starts now, "now" is the time of this call. */
  search: () => Promise<Answer>;
  noProductsText: string;
  /** Milliseconds that an answer can be used for an order. Keep it short if the answer contains the ticket's start. */
  lifetime?: number;
}

/** The seller's products for one choice of the traveller. Passed on from the search screen to the order. */
export function createProductSearch<Answer extends { products: readonly unknown[] }>({
  search,
  noProductsText,
  lifetime = 60_000,
}: ProductSearchOptions<Answer>) {
  const loadableAtom = atom<LocalLoadable<Answer>>({ state: 'loading' });
  /**
   * The latest request, unless it failed or found nothing. Only valid for the traveller who made it, because others may
   * have different discounts.
   */
  let last: { answer: Promise<Answer>; time: number; isForTraveller: () => boolean } | undefined;

  const ask = (): Promise<Answer> => {
    const answer = withTimeout(search(), PATIENCE, 'There is no answer to the search');
    const asked = { answer, time: Date.now(), isForTraveller: createSameTravellerCheck() };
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
  /** Searches again if somebody else has signed in before the answer comes. */
  const getProducts = async (age: number): Promise<Answer> => {
    const isSameTraveller = createSameTravellerCheck();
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
      ask().catch(() => {}); // the screen shows the error
    },
    /** For making an order. */
    getFreshAnswer: (): Promise<Answer> => getProducts(lifetime),
    /** For an order that is refused because the seller doesn't know the last answer any more. */
    getNewAnswer: (): Promise<Answer> => getProducts(0),
  };
}

export type ProductSearch<Answer extends { products: readonly unknown[] }> = ReturnType<
  typeof createProductSearch<Answer>
>;
