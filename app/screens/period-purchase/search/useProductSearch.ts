import { useEffect, useEffectEvent, useState } from 'react';
import { inTime } from '../../../core/lifecycle/inTime';
import { useNewest } from '../../../core/lifecycle/newest';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { useRetry } from '../../../core/remoteData/failedReads';
import { hasError, hasValue, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { rememberTraveller } from '../../../core/session/rememberTraveller';

/** Milliseconds. Prices and "now" hold no longer. */
const LIFETIME = 60_000;
/** Milliseconds. Whoever has just looked at the next screen needn't wait for the same prices once more. */
const AGE_ON_RETURN = 10 * 60_000;
/** Milliseconds. In a tunnel an answer can stay away for minutes. */
const PATIENCE = 30_000;

interface ProductSearchOptions<Answer> {
  /** All that the answer depends on, as one text: another text begins another search. Nothing is searched without it. */
  query: string | undefined;
  search: () => Promise<Answer>;
  hasProducts: (answer: Answer) => boolean;
  noProductsText: string;
  /** For what else an answer brings. */
  onAnswer?: (answer: Answer) => void;
}

interface Found<Answer> {
  query: string | undefined;
  loadable: LocalLoadable<Answer>;
  time: number;
  /** Whoever signs in may have earned a discount. */
  isForTraveller?: () => boolean;
}

/** What a screen offers for what the traveller has chosen. Only the newest search counts, whichever answer comes last. */
export function useProductSearch<Answer>({
  query,
  search,
  hasProducts,
  noProductsText,
  onAnswer,
}: ProductSearchOptions<Answer>) {
  const [found, setFound] = useState<Found<Answer>>({ query: undefined, loadable: { state: 'hasNoValue' }, time: 0 });
  const [latestAnswer, setLatestAnswer] = useState<Answer>();
  const newest = useNewest();

  /** Gives the products, or fails as the screen shows it. */
  const run = async (): Promise<Answer> => {
    const isNewest = newest.begin();
    const isForTraveller = rememberTraveller();
    const conclude = (loadable: LocalLoadable<Answer>) => {
      if (isNewest()) setFound({ query, loadable, time: Date.now(), isForTraveller });
    };
    try {
      const answer = await inTime(search(), PATIENCE);
      if (answer === undefined) throw new Error('There is no answer to the search');
      if (isNewest()) {
        setLatestAnswer(answer);
        onAnswer?.(answer);
      }
      if (!hasProducts(answer)) throw { json: { message: noProductsText } };
      conclude({ state: 'hasValue', content: answer });
      return answer;
    } catch (error) {
      conclude({ state: 'hasError', content: error });
      throw error;
    }
  };
  const searchAgain = () => {
    setFound({ query, loadable: { state: 'loading' }, time: 0 });
    run().catch(() => {}); // it is on the screen
  };

  const searchNow = useEffectEvent(searchAgain);
  // The query stands for all that is searched for.
  useEffect(() => {
    if (query === undefined) newest.end();
    else searchNow();
  }, [query, newest]);

  const isFound = found.query === query;
  const loadable: LocalLoadable<Answer> = isFound
    ? found.loadable
    : { state: query === undefined ? 'hasNoValue' : 'loading' };
  const isYoungerThan = (age: number) => Date.now() - found.time < age && found.isForTraveller?.();

  useRetry(hasError(loadable), searchAgain);
  // Prices of hours ago can't be bought any more.
  useKeepFresh(() => {
    if (!hasValue(loadable) || isYoungerThan(AGE_ON_RETURN)) return false;
    return searchAgain();
  });

  return {
    query,
    loadable,
    /** Stays while the next one loads. */
    latestAnswer,
    searchAgain,
    /** For the moment of the order. */
    getFreshAnswer: async (): Promise<Answer> =>
      hasValue(loadable) && isYoungerThan(LIFETIME) ? loadable.content : run(),
  };
}
