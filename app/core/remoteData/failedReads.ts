import { atom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appStore } from '../state/appStore';

/** Counts retries. Atoms that read this after a failure load again when it changes. */
export const retryCountAtom = atom(0);

/** Makes every part of a screen whose data failed to load try again. */
export const retryFailedReads = (): void => appStore.set(retryCountAtom, (count) => count + 1);

let returns = 0;

/** `retryFailedReads` for when the app or the network returns. */
export function retryAfterReturn(): void {
  returns += 1;
  retryFailedReads();
}

/** Milliseconds until every component has noticed its failed request. */
const UNTIL_KNOWN = 200;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/**
 * A locked phone cuts off running requests but reports this only after the traveller returns, too late for the usual
 * retry. Call this when a request begins, and the returned function if it fails for lack of a network: it retries.
 */
export function prepareRetryAfterReturn(): () => void {
  const known = returns;
  return () => {
    if (returns === known) return;
    clearTimeout(nextTry);
    nextTry = setTimeout(retryFailedReads, UNTIL_KNOWN);
  };
}

/** Changes with every retry. */
export const useRetryCount = (): number => useAtomValue(retryCountAtom, { store: appStore });

/** Calls `retry` at every retry while there is a failure. */
export function useRetry(hasFailed: boolean, retry: () => void): void {
  const attempt = useRetryCount();
  const lastAttempt = useRef(attempt);
  useEffect(() => {
    if (attempt === lastAttempt.current) return;
    lastAttempt.current = attempt;
    if (hasFailed) retry();
  }, [attempt, hasFailed, retry]);
}

/** For effects that load data: list the returned number as a dependency, and they run again at every retry after a failure. */
export function useTries(hasFailed: boolean): number {
  const [tries, setTries] = useState(0);
  useRetry(hasFailed, () => setTries((count) => count + 1));
  return tries;
}

/** Like `useRetry`, for data that outlives the screen: also retries as soon as the screen opens again. */
export function useRetryOnReopen(hasFailed: boolean, retry: () => void): void {
  const makeUp = useEffectEvent(() => {
    if (hasFailed) retry();
  });
  useEffect(() => makeUp(), []);
  useRetry(hasFailed, retry);
}
