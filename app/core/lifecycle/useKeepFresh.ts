import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsScreenInFront } from '../../platform/useIsScreenInFront';
import { useAttempt } from '../remoteData/failedReads';
import { useAppState } from './appState';
import { useHasInternet } from './networkState';

/** Occasions that follow a load so soon are the same one: the app, the network and the screen often return together. */
const ONE_OCCASION = 3000;

/**
 * Keeps what is on screen true: calls `reload` when the screen comes back to the front, when the app or the network
 * returns and, with a period in milliseconds, every so often while the traveller looks. The first load is the screen's
 * own. Nobody has asked for this one: it shows no loader, and when it fails, what was there stays. A `reload` that gives
 * false has had nothing to do, and leaves the next occasion as it is. Each new failure is made up for at the very next one.
 */
export function useKeepFresh(reload: () => unknown, period?: number, failure?: object): void {
  const isInFront = useIsScreenInFront();
  const isAway = /inactive|background/.test(useAppState());
  const hasInternet = useHasInternet();
  const attempt = useAttempt();
  const isWatched = isInFront && !isAway && hasInternet;
  const occasion = isWatched ? attempt : undefined;
  const lastLoad = useRef(Date.now());

  const load = useEffectEvent(() => {
    if (reload() !== false) lastLoad.current = Date.now();
  });
  useEffect(() => {
    if (!hasInternet || failure) lastLoad.current = 0; // what was asked for last has not come, or may never
  }, [hasInternet, failure]);
  useEffect(() => {
    if (occasion !== undefined && Date.now() - lastLoad.current > ONE_OCCASION) load();
  }, [occasion]);
  useEffect(() => {
    if (!isWatched || !period) return;
    const timer = setInterval(load, period);
    return () => clearInterval(timer);
  }, [isWatched, period]);
}
