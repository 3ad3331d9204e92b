import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { inTime } from '../../../core/lifecycle/inTime';
import { useNewest } from '../../../core/lifecycle/newest';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { useRetry } from '../../../core/remoteData/failedReads';
import { hasError, hasValue, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { rememberTraveller } from '../../../core/session/rememberTraveller';
import { useUserId } from '../../../core/session/userIdAtom';

/** Milliseconds. Whoever has just looked at the next screen needn't wait for the same prices once more. */
const AGE_ON_RETURN = 10 * 60_000;
/** Milliseconds for all the questions of one search. */
const PATIENCE = 30_000;

interface ProductSearchOptions<Answer> {
  /** All that the answer depends on, as one text: another text begins another search. Nothing is searched without it. */
  query: string | undefined;
  search: () => Promise<Answer>;
  hasProducts: (answer: Answer) => boolean;
  noProductsText: string;
  /** For what else an answer brings. */
  onAnswer?: (answer: Answer) => void;
  /** Milliseconds for which an answer is good enough for an order. One that says when the ticket begins ages fast. */
  lifetime?: number;
}

interface Found<Answer> {
  query: string | undefined;
  loadable: LocalLoadable<Answer>;
}

/** What was asked last, unless it has failed. */
interface Search<Answer> {
  query: string | undefined;
  answer: Promise<Answer>;
  time: number;
  isForTraveller: () => boolean;
}

/** Gives an answer with products, or fails as the screen shows it. `tell` gets an answer without them, too. */
async function findProducts<Answer>(
  { search, hasProducts, noProductsText }: ProductSearchOptions<Answer>,
  tell: (answer: Answer) => void,
): Promise<Answer> {
  const answer = await inTime(search(), PATIENCE);
  if (answer === undefined) throw new Error('There is no answer to the search');
  tell(answer);
  if (!hasProducts(answer)) throw { json: { message: noProductsText } };
  return answer;
}

/**
 * What a screen offers for what the traveller has chosen. Only the newest search counts, whichever answer comes last. It is
 * for who asks: whoever signs in may have earned a discount. So nothing is ordered but what `getFreshAnswer` gives.
 */
export function useProductSearch<Answer>(options: ProductSearchOptions<Answer>) {
  const { query, onAnswer, lifetime = 60_000 } = options;
  const userId = useUserId();
  const [found, setFound] = useState<Found<Answer>>({ query: undefined, loadable: { state: 'hasNoValue' } });
  const [latestAnswer, setLatestAnswer] = useState<Answer>();
  const newest = useNewest();
  const latest = useRef<Search<Answer>>(undefined);

  const run = (): Promise<Answer> => {
    const isNewest = newest.begin();
    const answer = findProducts(options, (found) => {
      if (!isNewest()) return;
      setLatestAnswer(found);
      onAnswer?.(found);
    });
    latest.current = { query, answer, time: Date.now(), isForTraveller: rememberTraveller() };
    answer.then(
      (content) => isNewest() && setFound({ query, loadable: { state: 'hasValue', content } }),
      (content) => {
        if (!isNewest()) return;
        latest.current = undefined;
        setFound({ query, loadable: { state: 'hasError', content } });
      },
    );
    return answer;
  };
  const searchAgain = () => {
    setFound({ query, loadable: { state: 'loading' } });
    run().catch(() => {}); // it is on the screen
  };

  const searchNow = useEffectEvent(searchAgain);
  // The query stands for all that is searched for, and the answer is the traveller's own.
  useEffect(() => {
    if (query === undefined) newest.end();
    else searchNow();
  }, [query, userId, newest]);

  const isFound = found.query === query;
  const loadable: LocalLoadable<Answer> = isFound
    ? found.loadable
    : { state: query === undefined ? 'hasNoValue' : 'loading' };
  const getLatest = (age: number): Promise<Answer> | undefined => {
    const { current: last } = latest;
    if (!last || last.query !== query || !last.isForTraveller()) return undefined;
    return Date.now() - last.time < age ? last.answer : undefined;
  };

  // Another screen may ask long after it was given this, when a chosen time has passed.
  const getAnswer = useRef<(age: number) => Promise<Answer>>(run);
  getAnswer.current = (age) => getLatest(age) ?? run();

  useRetry(hasError(loadable), searchAgain);
  // Prices of hours ago can't be bought any more.
  useKeepFresh(() => {
    if (!hasValue(loadable) || getLatest(AGE_ON_RETURN)) return false;
    return searchAgain();
  });

  return {
    query,
    loadable,
    /** Stays while the next one loads. */
    latestAnswer,
    searchAgain,
    /** For the moment of the order. */
    getFreshAnswer: (): Promise<Answer> => getAnswer.current(lifetime),
    /** For an order that is refused because the seller doesn't know the last answer any more. */
    getNewAnswer: (): Promise<Answer> => getAnswer.current(0),
  };
}
