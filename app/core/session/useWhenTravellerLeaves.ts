import { type Atom, useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { isLoginOutdated } from './loginState';
import { userIdAtom } from './userIdAtom';

/**
 * Calls back when the signed-in traveller signs out or is replaced, before anything renders for the next one. With
 * `dataOwnerAtom`, a login that ended by itself only counts once somebody else signs in.
 */
export function useWhenTravellerLeaves(callback: () => void, whose: Atom<string | null> = userIdAtom): void {
  const store = useStore();
  const leave = useEffectEvent(callback);
  const last = useRef<string>(null);
  useEffect(() => {
    const follow = () => {
      const now = store.get(whose);
      if (now === null && isLoginOutdated()) return; // the id is only withheld while a new login replaces the old one
      const former = last.current;
      last.current = now;
      if (former !== null && former !== now) leave();
    };
    follow();
    return store.sub(whose, follow);
  }, [store, whose]);
}
