import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { useAttempt } from '../remoteData/failedReads';
import { useAppState } from './appState';
import { useHasInternet } from './networkState';

/** Occasions that follow a load so soon are the same one: the app, the network and the screen often return together. */
const ONE_OCCASION = 3000;

/** Whether the screen that this belongs to lies on top. What belongs to none always does. */
export function useIsScreenInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => stops.forEach((stop) => void stop?.());
    },
    [navigation],
  );
  const isFocused = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(subscribe, isFocused, isFocused);
}

/**
 * Keeps what is on screen true: calls `reload` when the screen comes back to the front, when the app or the network
 * returns and, with a period in milliseconds, every so often while the traveller looks. The first load is the screen's
 * own. Nobody has asked for this one: it shows no loader, and when it fails, what was there stays. A `reload` that gives
 * false has had nothing to do, and leaves the next occasion as it is.
 */
export function useKeepFresh(reload: () => unknown, period?: number): void {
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
    if (!hasInternet) lastLoad.current = 0; // what was asked for last may never come
  }, [hasInternet]);
  useEffect(() => {
    if (occasion !== undefined && Date.now() - lastLoad.current > ONE_OCCASION) load();
  }, [occasion]);
  useEffect(() => {
    if (!isWatched || !period) return;
    const timer = setInterval(load, period);
    return () => clearInterval(timer);
  }, [isWatched, period]);
}
