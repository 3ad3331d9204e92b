import { type Atom, useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { signedInAtom } from './userIdAtom';

/**
 * Calls back when the signed-in traveller signs out or is replaced, before anything renders for the next one. With
 * `dataOwnerAtom`, a login that ended by itself only counts once somebody else signs in.
 */
export function useWhenTravellerLeaves(callback: () => void, whose: Atom<string | null> = signedInAtom): void {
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
