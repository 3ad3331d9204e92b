import { useCallback, useRef } from 'react';
import { getAppState, useAppBecameActiveEffect } from '../../core/lifecycle/appState';

/** If the page crashes again within these milliseconds, the traveller has to reload it. */
const SOON = 10_000;

/**
 * Phones that run out of memory end a web page, which then stays white; often while the traveller is in a bank's app.
 * Returns a function that reloads it, in the background only after the traveller returns.
 */
export function useRevivePage(giveUp: () => void): (load: () => void) => void {
  const revivedAt = useRef(0);
  const runAtReturn = useRef<() => void>(undefined);
  useAppBecameActiveEffect(
    useCallback(() => {
      runAtReturn.current?.();
      runAtReturn.current = undefined;
    }, []),
  );
  const revive = (load: () => void): void => {
    if (getAppState() === 'background') {
      runAtReturn.current = () => revive(load);
    } else if (Date.now() - revivedAt.current < SOON) {
      giveUp();
    } else {
      revivedAt.current = Date.now();
      load();
    }
  };
  return revive;
}
