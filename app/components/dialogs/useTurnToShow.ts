import { useEffect, useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';

/** Each settles when a layer that goes away has gone. */
const leaving = new Set<Promise<void>>();

/** iOS presents no layer while another one is going away, and doesn't make up for it: the next one has to wait. */
export function useTurnToShow(isVisible: boolean): boolean {
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!isVisible) return;
    let isWanted = true;
    const show = () => isWanted && setHasTurn(true);
    if (leaving.size === 0) show();
    else Promise.all(leaving).then(show);
    return () => {
      isWanted = false;
      setHasTurn(false);
    };
  }, [isVisible]);
  return isVisible && (hasTurn || Platform.OS !== 'ios');
}

/** Lets the next layer know; before effects, in which that one asks. */
export function useTellLeaving(isLeaving: boolean): void {
  useLayoutEffect(() => {
    if (!isLeaving) return;
    let tellGone = () => {};
    const going = new Promise<void>((resolve) => {
      tellGone = resolve;
    });
    leaving.add(going);
    return () => {
      leaving.delete(going);
      tellGone();
    };
  }, [isLeaving]);
}
