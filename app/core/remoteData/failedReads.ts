import { atom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { appStore } from '../state/appStore';

/** Counts the calls for another try. State that reads it after a failure loads again with the next one. */
export const attemptAtom = atom(0);

/** Lets every part of a screen that couldn't load its data try again. */
export const retryFailedReads = (): void => appStore.set(attemptAtom, (count) => count + 1);

let returns = 0;

/** The same, each time the app or the network returns. */
export function retryAfterReturn(): void {
  returns += 1;
  retryFailedReads();
}

/** Milliseconds until every part knows of its failure. */
const UNTIL_KNOWN = 200;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/**
 * A phone cuts off what is on its way when it is locked, but tells so only after the return, when the others have been tried
 * again. Call this when a request begins, and what it gives when the request has found no network.
 */
export function rememberReturns(): () => void {
  const known = returns;
  return () => {
    if (returns === known) return;
    clearTimeout(nextTry);
    nextTry = setTimeout(retryFailedReads, UNTIL_KNOWN);
  };
}

/** Changes with each call for another try. */
export const useAttempt = (): number => useAtomValue(attemptAtom, { store: appStore });

/** Tries again at each such occasion as long as there is a failure to make up for. */
export function useRetry(hasFailed: boolean, retry: () => void): void {
  const attempt = useAttempt();
  const lastAttempt = useRef(attempt);
  useEffect(() => {
    if (attempt === lastAttempt.current) return;
    lastAttempt.current = attempt;
    if (hasFailed) retry();
  }, [attempt, hasFailed, retry]);
}

/** The same for what outlasts the screen: at the next visit a failure of the last one is made up for at once. */
export function useRetryOfKept(hasFailed: boolean, retry: () => void): void {
  const makeUp = useEffectEvent(() => {
    if (hasFailed) retry();
  });
  useEffect(() => makeUp(), []);
  useRetry(hasFailed, retry);
}
