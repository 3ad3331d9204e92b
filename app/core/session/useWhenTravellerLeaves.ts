import { type Atom, useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { userIdAtom } from './userIdAtom';

/**
 * Calls back in the step in which the signed-in traveller gives way to nobody or to somebody else, before anything is drawn
 * for the next one. A start of the app and a sign-in, also in the middle of a purchase, end nothing. With `holderAtom` it does
 * so only once nobody waits for them to sign in again.
 */
export function useWhenTravellerLeaves(callback: () => void, whose: Atom<string | null> = userIdAtom): void {
  const store = useStore();
  const leave = useEffectEvent(callback);
  const last = useRef<string>(null);
  useEffect(() => {
    const follow = () => {
      const former = last.current;
      last.current = store.get(whose);
      if (former !== null && former !== last.current) leave();
    };
    follow();
    return store.sub(whose, follow);
  }, [store, whose]);
}
