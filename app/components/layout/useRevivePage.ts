import { useCallback, useRef } from 'react';
import { getAppState, useAppBecameActiveEffect } from '../../core/lifecycle/appState';

/** Milliseconds in which a page that ends again does so by itself. */
const SOON = 10_000;

/**
 * A phone short of memory ends a page, most of all while the traveller is in the bank's app; it would stay white. Gives what loads
 * it again: at the traveller's return, as it would soon end again before.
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
