import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useAttempt } from '../remoteData/failedReads';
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
  const attempt = useAttempt();
  const lastLoad = useRef(Date.now());

  const load = useEffectEvent(() => {
    if (reload() !== false) lastLoad.current = Date.now();
  });
  useEffect(() => {
    if (!hasInternet || failure) lastLoad.current = 0; // the last load has failed or may never be answered
  }, [hasInternet, failure]);
  // Listens to the navigation itself. `useIsFocused` would re-render this screen whenever another one opens above it,
  // and so delay that one.
  useEffect(() => {
    if (isAway || !hasInternet) return;
    let timer: ReturnType<typeof setInterval> | undefined;
    const rest = () => clearInterval(timer);
    const follow = () => {
      if (Date.now() - lastLoad.current > ONE_OCCASION) load();
      rest();
      if (period) timer = setInterval(load, period);
    };
    if (navigation?.isFocused() ?? true) follow();
    const ends = [navigation?.addListener('focus', follow), navigation?.addListener('blur', rest), rest];
    return () => ends.forEach((end) => void end?.());
  }, [navigation, isAway, hasInternet, attempt, period]);
}
