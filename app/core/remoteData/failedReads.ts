import { atom } from 'jotai';
import { useEffect, useRef, useSyncExternalStore } from 'react';
import { createSimpleStateStore } from '../session/createSimpleStateStore';

const attempts = createSimpleStateStore(0, 'phone');

/** Lets every part of a screen that couldn't load its data try again. */
export const retryFailedReads = (): void => attempts.set((count) => count + 1);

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
export const useAttempt = (): number => useSyncExternalStore(attempts.subscribe, attempts.get, attempts.get);

/** The same for state that loads by itself: what reads it after a failure is loaded again then. */
export const attemptAtom = atom(0);
attemptAtom.onMount = (setSelf) => attempts.subscribe(() => setSelf((count) => count + 1));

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
