import { type DependencyList, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppState } from '../../../core/lifecycle/appState';
import { useOnline } from '../../../core/lifecycle/networkState';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useReloadableFetchRequest } from '../../../core/remoteData/useFetchRequest';

/**
 * The current refund. Reloads when the app returns and, after a failure, when the network does. `confirm` checks it
 * again and continues only if it isn't lower and the traveller is still there.
 */
export function useCurrentRefund<Refund>(
  request: () => Promise<Refund>,
  getAmount: (refund: Refund) => number,
  dependencies: DependencyList,
) {
  const navigation = useNavigation();
  const shown = useRef<Refund>(undefined);
  const [hasSunk, setHasSunk] = useState(false);
  const [refund, load] = useReloadableFetchRequest(async () => {
    const before = shown.current;
    const now = await request();
    shown.current = now;
    if (before !== undefined && getAmount(now) < getAmount(before)) setHasSunk(true);
    return now;
  }, dependencies);

  const appState = useAppState();
  const wasAway = useRef(false);
  const hasFailed = refund.type === 'error';
  const loadAgain = useEffectEvent(load);
  useEffect(() => {
    if (appState === 'background') wasAway.current = true;
    if (appState !== 'active' || !wasAway.current) return;
    wasAway.current = false;
    loadAgain();
  }, [appState]);
  useOnline(() => {
    if (hasFailed) load();
  });

  const confirm = async (goOn: () => void) => {
    const before = shown.current;
    await load();
    const now = shown.current;
    if (!navigation.isFocused()) return;
    if (before !== undefined && now !== undefined && now !== before && getAmount(now) >= getAmount(before)) goOn();
  };
  return { refund, load, hasSunk, confirm, isBusy: refund.type === 'reloading' };
}
