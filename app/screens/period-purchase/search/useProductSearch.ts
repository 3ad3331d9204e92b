import { atom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { useRetry } from '../../../core/remoteData/failedReads';
import { hasError, hasValue, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { useUserId } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { createProductSearch, type ProductSearch, type ProductSearchOptions } from './createProductSearch';

/** Milliseconds that prices stay valid when the traveller returns from the next screen. */
const AGE_ON_RETURN = 10 * 60_000;

interface ShownSearchOptions<Answer> extends ProductSearchOptions<Answer> {
  /** Everything that the answer depends on, as one string. A new string starts a new search, undefined means none. */
  query: string | undefined;
  /** Called with each new answer. */
  onAnswer: (answer: Answer) => void;
}

const nothingAtom = atom({ state: 'hasNoValue' } as const);

/** The products for the current choice of the traveller. */
export function useProductSearch<Answer extends { products: readonly unknown[] }>({
  query,
  onAnswer,
  ...options
}: ShownSearchOptions<Answer>) {
  const userId = useUserId();
  const [current, setCurrent] = useState<{ query: string | undefined; search?: ProductSearch<Answer> }>();
  if (!current || current.query !== query)
    setCurrent({ query, ...(query !== undefined && { search: createProductSearch(options) }) });
  const search = current?.search;
  const searchAgain = () => search?.searchAgain();
  // Prices can depend on the traveller.
  const begin = useEffectEvent(searchAgain);
  useEffect(() => begin(), [search, userId]);

  const found: LocalLoadable<Answer> = useAtomValue(search?.loadableAtom ?? nothingAtom, { store: appStore });
  const answer = hasValue(found) ? found.content : undefined;
  const [latestAnswer, setLatestAnswer] = useState<Answer>();
  if (answer && answer !== latestAnswer) setLatestAnswer(answer);
  const tell = useEffectEvent(onAnswer);
  useEffect(() => {
    if (answer) tell(answer);
  }, [answer]);

  useRetry(hasError(found), searchAgain);
  // Prices of hours ago can't be bought any more.
  useKeepFresh(() => (answer && !search?.isFresh(AGE_ON_RETURN) ? searchAgain() : false));

  const isEmpty = answer?.products.length === 0;
  const loadable: LocalLoadable<Answer> = isEmpty
    ? { state: 'hasError', content: { json: { message: options.noProductsText } } }
    : found;
  return {
    search,
    loadable,
    /** Stays while the next answer loads. */
    latestAnswer,
    searchAgain,
  };
}
