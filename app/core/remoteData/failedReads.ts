import { useEffect, useRef, useSyncExternalStore } from 'react';
import { createSimpleStateStore } from '../session/createSimpleStateStore';

const attempts = createSimpleStateStore(0, 'phone');

/** Lets every part of a screen that couldn't load its data try again. The app does so when it or the network returns. */
export const retryFailedReads = (): void => attempts.set((count) => count + 1);

/** Changes with each call for another try. */
export const useAttempt = (): number => useSyncExternalStore(attempts.subscribe, attempts.get, attempts.get);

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
