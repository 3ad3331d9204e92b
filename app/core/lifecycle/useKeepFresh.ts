import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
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
  const navigation = useContext(NavigationContext);
  const isAway = /inactive|background/.test(useAppState());
  const hasInternet = useHasInternet();
  const attempt = useAttempt();
  const lastLoad = useRef(Date.now());

  const load = useEffectEvent(() => {
    if (reload() !== false) lastLoad.current = Date.now();
  });
  useEffect(() => {
    if (!hasInternet || failure) lastLoad.current = 0; // what was asked for last has not come, or may never
  }, [hasInternet, failure]);
  // Follows its screen by itself: one that drew anew whenever another opens over it would hold that one up.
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
