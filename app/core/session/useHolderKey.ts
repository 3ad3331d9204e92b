import { useReducer } from 'react';
import { holderAtom } from './userIdAtom';
import { useWhenTravellerLeaves } from './useWhenTravellerLeaves';

/**
 * `navigationKey` for screens with a traveller's data. They stay open when a login ends by itself, and close when
 * somebody else signs in.
 */
export function useHolderKey(): string {
  const [count, leave] = useReducer((before: number) => before + 1, 0);
  useWhenTravellerLeaves(leave, holderAtom);
  return `${count}`;
}
