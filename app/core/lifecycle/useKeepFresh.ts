import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useRetryCount } from '../remoteData/failedReads';
import { useAppState } from './appState';
import { useHasInternet } from './networkState';

/** Milliseconds after a load in which other triggers are ignored: app, network and screen often return together. */
const ONE_OCCASION = 3000;

/**
 * Keeps a screen up to date: calls `reload` when the screen, the app or the network returns and, with a `period` in
 * milliseconds, regularly while it is visible. The first load is the screen's own. `reload` should be silent (no
 * loader, and a failure keeps the old content) and return false if it didn't load. A new `failure` makes the next
 * trigger count.
 */
export function useKeepFresh(reload: () => unknown, period?: number, failure?: object): void {
  const navigation = useContext(NavigationContext);
  const isAway = /inactive|background/.test(useAppState());
  const hasInternet = useHasInternet();
  const attempt = useRetryCount();
  const lastLoad = useRef(Date.now());
  const isUsable = !isAway && hasInternet;

  // Asks the navigation instead of using a hook for it, which would re-render the screen while another one opens over it.
  const loadIfDue = useEffectEvent(() => {
    const isVisible = navigation?.isFocused() ?? true;
    if (isVisible && Date.now() - lastLoad.current > ONE_OCCASION && reload() !== false) lastLoad.current = Date.now();
  });
  useEffect(() => {
    if (!hasInternet || failure) lastLoad.current = 0; // the last load has failed or may never be answered
  }, [hasInternet, failure]);
  useEffect(() => {
    if (!isUsable) return;
    loadIfDue();
    return navigation?.addListener('focus', () => loadIfDue());
  }, [navigation, isUsable, attempt]);
  useEffect(() => {
    if (!isUsable || !period) return;
    const timer = setInterval(() => loadIfDue(), period);
    return () => clearInterval(timer);
  }, [isUsable, period]);
}
